export { getExtension } from './getExtension';
export { GradientCircle } from './GradientCircle';
export { ProfileImage } from './ProfileImage';
export { SvgLoader } from './SvgLoader';
export { URIImageLoader } from './URIImageLoader';
export { useArtistMark, type ArtistMarkKind } from './useArtistMark';
