export { FullScreenLottie } from './FullScreenLottie';
export { FullScreenVideo } from './FullScreenVideo';
export { PackFilm } from './PackFilm';
export { useEndOfFilm } from './useEndOfFilm';
