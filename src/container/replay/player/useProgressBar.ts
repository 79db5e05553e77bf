/*
 * Ties a slider to the clock of a video through shared values. While the thumb is free, each
 * reported time is copied to the slider. While it is held, copying stops and the slider's changes
 * go to `seekTo`, until letting go hands the lead back to the clock.
 */
import { useEffect } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { tavioColors } from '@/design-system/tokens';
import { formatDuration } from '@/utils/time';
import type { ReplayVideo } from './useReplayVideo';

const sliderTheme = {
  minimumTrackTintColor: tavioColors.Violet300,
  maximumTrackTintColor: tavioColors.Dim30Mono0,
  cacheTrackTintColor: tavioColors.Dim30Mono0,
  bubbleTextColor: tavioColors.Mono0,
  bubbleBackgroundColor: 'transparent',
};
const GROWTH = { duration: 100 };
const HELD_SCALE = 5 / 3;

interface ProgressBarOptions {
  video: Pick<ReplayVideo, 'time' | 'duration' | 'seekTo'>;
  onSlidingStart: () => void;
  onSlidingComplete: () => void;
}

/** What the slider needs to follow the video, and the video to follow the slider. */
export function useProgressBar({ video, onSlidingStart, onSlidingComplete }: ProgressBarOptions) {
  const { time, duration, seekTo } = video;
  const progress = useSharedValue(time.get());
  const minValue = useSharedValue(0);
  const maxValue = useSharedValue(duration);
  const isScrubbing = useSharedValue(false);
  const thumbScaleValue = useSharedValue(1);

  useEffect(
    () =>
      time.subscribe(() => {
        // `seekTo` sets the time as well, so without this check each step of a drag would come
        // back here and write to the value under the finger.
        if (!isScrubbing.get()) progress.set(time.get());
      }),
    [time, isScrubbing, progress],
  );

  return {
    progress,
    minValue,
    maxValue,
    isScrubbing,
    sliderTheme,
    thumbScaleValue,
    handleSlidingStart: () => {
      isScrubbing.set(true);
      thumbScaleValue.set(withTiming(HELD_SCALE, GROWTH));
      onSlidingStart();
    },
    handleValueChange: seekTo,
    handleSlidingComplete: (value: number) => {
      isScrubbing.set(false);
      thumbScaleValue.set(withTiming(1, GROWTH));
      // Puts the bar where the thumb was let go, without waiting for the next report of the time.
      progress.set(value);
      onSlidingComplete();
    },
    // Rounds down, so 59.9 is still shown as second 59.
    formatProgress: (seconds: number) => formatDuration(Math.floor(seconds)),
  };
}
