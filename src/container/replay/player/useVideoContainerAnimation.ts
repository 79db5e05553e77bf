import { useState } from 'react';
import { useAnimatedReaction, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { bandHeightOf } from '../constants';

/**
 * The video fills the screen, and shrinks to a band at its top while the sheet comes up.
 * `translateY` is how far the sheet has still to go.
 */
export function useVideoContainerAnimation({ translateY }: { translateY: SharedValue<number> }) {
  const { height } = useSafeAreaFrame();
  const { top } = useSafeAreaInsets();
  const [resizeMode, setResizeMode] = useState<'cover' | 'contain'>('cover');

  const bandHeight = bandHeightOf(height);
  const videoContainerAnimatedStyle = useAnimatedStyle(() => {
    const progress = Math.min(Math.max(0, 1 - translateY.get() / height), 1);
    return { height: height - (height - bandHeight) * progress, top: top * progress };
  });

  useAnimatedReaction(
    () => 1 - translateY.get() / height > 0.5,
    (isBand, before) => {
      if (isBand !== before) scheduleOnRN(setResizeMode, isBand ? 'contain' : 'cover');
    },
  );

  return { videoContainerAnimatedStyle, resizeMode };
}
