export { LottieAnim } from './LottieAnim';
export { LottiePlayer } from './LottiePlayer';
export type { Frames, LottiePlayerHandle, LottiePlayerProps } from './LottiePlayerProps';
export { fetchAhead, type AnimationData, type AnimationSource } from './source';
