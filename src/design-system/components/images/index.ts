export { getExtension } from './getExtension';
export { GradientCircle } from './GradientCircle';
export { SvgLoader } from './SvgLoader';
export { URIImageLoader } from './URIImageLoader';
export { useArtistMark, type ArtistMarkKind } from './useArtistMark';
