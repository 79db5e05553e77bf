export { LottieAnim } from './LottieAnim';
export { LottiePlayer } from './LottiePlayer';
export type { Frames, LottiePlayerHandle, LottiePlayerProps } from './LottiePlayerProps';
export type { AnimationData, AnimationSource } from './source';
