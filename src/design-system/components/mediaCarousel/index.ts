export { EdgeGradient } from './EdgeGradient';
export { GeneralZoomableCarousel, type ZoomableMediaItem } from './GeneralZoomableCarousel';
export { RoomVideoItem } from './RoomVideoItem';
