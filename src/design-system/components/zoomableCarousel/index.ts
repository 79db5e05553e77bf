export { useDoubleTabGesture } from './useDoubleTabGesture';
export { useZoomableImageGesture } from './useZoomableImageGesture';
export { ZoomableCarousel } from './ZoomableCarousel';
export { ZoomableImageView, type ZoomableImageViewProps } from './ZoomableImageView';
export { ZoomablePager } from './ZoomablePager';
