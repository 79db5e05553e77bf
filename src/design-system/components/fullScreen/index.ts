export { FullScreenLottie } from './FullScreenLottie';
export { FullScreenVideo } from './FullScreenVideo';
