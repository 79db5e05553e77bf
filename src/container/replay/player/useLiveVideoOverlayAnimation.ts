/*
 * Owns the opacities of the groups over the video and the handlers that fade them. Gradients and
 * header show from the start and leave once the video is ready. After that header, slider and
 * buttons act as one set, except during a drag.
 */
import { useEffect, useEffectEvent } from 'react';
import { Keyboard } from 'react-native';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useKeyboardVisible } from '@/design-system/hooks/useKeyboardVisible';
import { fadeInAndDelayedFadeOut, fadeOut, fadeOutWithDelay } from '@/design-system/motion/fade';

export type OverlayAnimation = ReturnType<typeof useLiveVideoOverlayAnimation>;

/** What lies over the video comes at a tap and leaves by itself, in groups with one opacity each. */
export function useLiveVideoOverlayAnimation({ isVideoReady }: { isVideoReady: boolean }) {
  const isKeyboardVisible = useKeyboardVisible();
  const gradients = useSharedValue(1);
  const header = useSharedValue(1);
  const slider = useSharedValue(0);
  const buttons = useSharedValue(0);
  // At a slider opacity of 0.3 the input is at 0.7.
  const commentInput = useDerivedValue(() => 1 - slider.get());
  const controls = [header, slider, buttons];

  const leaveFirstTime = useEffectEvent(() => fadeOutWithDelay([gradients, header]));
  useEffect(() => {
    if (isVideoReady) leaveFirstTime();
  }, [isVideoReady]);

  const show = () => fadeInAndDelayedFadeOut(controls);

  return {
    opacities: { gradients, header, slider, buttons, commentInput },

    handlePress: () => {
      if (isKeyboardVisible) return Keyboard.dismiss();
      // The header is already there, so only slider and buttons fade in. Nothing raises the
      // gradients again, so later taps go to the cases below.
      if (gradients.get() > 0 && header.get() > 0) {
        gradients.set(0);
        fadeOutWithDelay(header);
        fadeInAndDelayedFadeOut([slider, buttons]);
      } else if (controls.every((opacity) => opacity.get() > 0)) {
        fadeOut(controls);
      } else if (controls.every((opacity) => opacity.get() === 0)) {
        // A mix, such as 0, 1, 0 during a drag, fits neither case and the tap does nothing.
        show();
      }
    },
    handleEmptyPress: show,
    /** While a finger holds the thumb, the slider stands alone. */
    handleSliderStart: () => {
      // Setting a value ends its running animation, so a pending fade-out can't take the slider
      // from under the finger.
      header.set(0);
      slider.set(1);
      buttons.set(0);
    },
    handleSliderComplete: () => {
      header.set(1);
      buttons.set(1);
      fadeOutWithDelay(controls);
    },
    handleAnimationOnVideoAction: () => fadeOutWithDelay(controls),
  };
}
