import { useState } from 'react';
import { useAnimatedReaction, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { fadeInAndDelayedFadeOut, fadeOut } from '@/design-system/motion/fade';

/**
 * A tap shows for a moment what the broadcast is about, and the chat and the buttons make room for it. What
 * takes touches only at times gets properties: in a browser an animated view knows no touches as a style.
 */
export function useLiveSessionOverlayAnimation() {
  const overlay = useSharedValue(0);
  const [isHidden, setIsHidden] = useState(true);
  useAnimatedReaction(
    () => overlay.get() === 0,
    (isNowHidden, before) => {
      if (before !== null && isNowHidden !== before) scheduleOnRN(setIsHidden, isNowHidden);
    },
  );
  const comes = useAnimatedStyle(() => ({ opacity: overlay.get() }));
  const makesRoom = useAnimatedStyle(() => ({ opacity: 1 - overlay.get() }));

  return {
    pauseOverlayAnimatedStyle: comes,
    chatContainerAnimatedStyle: makesRoom,
    pauseButtonAnimatedStyle: {
      style: comes,
      pointerEvents: isHidden ? ('none' as const) : ('box-none' as const),
    },
    pauseOverlayPointerEvents: {
      style: makesRoom,
      pointerEvents: isHidden ? ('box-none' as const) : ('none' as const),
    },
    handlePauseOverlay: () => {
      if (overlay.get() === 0) fadeInAndDelayedFadeOut(overlay);
      else fadeOut(overlay);
    },
  };
}
