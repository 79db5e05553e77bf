export { FullScreenLottie } from './FullScreenLottie';
export { FullScreenVideo } from './FullScreenVideo';
export { useEndOfFilm } from './useEndOfFilm';
