export { FullScreenLottie } from './FullScreenLottie';
export { FullScreenVideo } from './FullScreenVideo';
export type { VideoHandle } from './fullScreenVideoProps';
export { PackFilm } from './PackFilm';
export { useEndOfFilm } from './useEndOfFilm';
