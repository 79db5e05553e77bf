import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const FADE = { duration: 100 };

/** How a button above the video and its panel come and go. */
export function useModalAnimation() {
  const modalOpacity = useSharedValue(0);
  const buttonOpacity = useSharedValue(1);
  return {
    modalOpacity,
    buttonOpacity,
    animateModalOpen: () => modalOpacity.set(withTiming(1, FADE)),
    /** Calls back once the panel has faded, unless it has been asked back meanwhile. */
    animateModalClose: (onFaded?: () => void) =>
      modalOpacity.set(
        withTiming(0, FADE, (isFaded) => {
          if (isFaded && onFaded) scheduleOnRN(onFaded);
        }),
      ),
    animateButtonOpen: () => buttonOpacity.set(withTiming(1, FADE)),
    animateButtonClose: () => buttonOpacity.set(withTiming(0, FADE)),
  };
}
