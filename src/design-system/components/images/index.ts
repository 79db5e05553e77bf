export { getExtension } from './getExtension';
export { GradientCircle } from './GradientCircle';
export { Picture } from './Picture';
export { ProfileImage } from './ProfileImage';
export { SvgLoader } from './SvgLoader';
export { URIImageLoader } from './URIImageLoader';
export { useMissingPicture } from './useMissingPicture';
export { useArtistMark, type ArtistMarkKind } from './useArtistMark';
