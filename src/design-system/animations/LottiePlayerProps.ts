import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { AnimationSource } from './source';

export interface LottiePlayerHandle {
  play(): void;
}

export interface LottiePlayerProps {
  source: AnimationSource;
  /** Starts again after the last frame; default true. */
  loop?: boolean;
  /** How the canvas fits the box; default "contain". */
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
  /** Called when an animation that doesn't loop has ended, or can't be played. */
  onAnimationFinish?: () => void;
  ref?: Ref<LottiePlayerHandle>;
}
