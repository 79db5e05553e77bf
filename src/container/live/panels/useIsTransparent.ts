import { useState } from 'react';
import { useAnimatedReaction, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Whether something has faded out for good. What nobody sees must not take touches. */
export function useIsTransparent(opacity: SharedValue<number>): boolean {
  const [isTransparent, setIsTransparent] = useState(() => opacity.get() === 0);
  useAnimatedReaction(
    () => opacity.get() === 0,
    (isNow, before) => {
      if (isNow !== before) scheduleOnRN(setIsTransparent, isNow);
    },
  );
  return isTransparent;
}
