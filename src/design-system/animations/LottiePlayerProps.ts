import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { AnimationSource } from './source';

/** From one frame to another. */
export type Frames = readonly [first: number, last: number];

export interface LottiePlayerHandle {
  /** Goes on, or plays these frames from the first of them. */
  play(frames?: Frames): void;
}

export interface LottiePlayerProps {
  source: AnimationSource;
  /** Plays only these frames at first; by default all of them. */
  frames?: Frames;
  /**
   * Rests on the first frame, so that a large animation can be made ready before its moment; default
   * false.
   */
  paused?: boolean;
  /**
   * Keeps the decoded pictures for the next time; default true. An animation made of large pictures
   * would fill a phone's memory with them.
   */
  keepsPictures?: boolean;
  /** Starts again after the last frame; default true. */
  loop?: boolean;
  /** How the canvas fits the box; default "contain". */
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
  /** Called when an animation that doesn't loop has ended, or can't be played. */
  onAnimationFinish?: () => void;
  ref?: Ref<LottiePlayerHandle>;
}
