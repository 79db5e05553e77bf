import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { fadeInAndDelayedFadeOut, fadeOut } from '../../motion/fade';

/** Controls that come at a tap and leave by themselves. */
export function useFadingControls() {
  const opacity = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const show = () => fadeInAndDelayedFadeOut(opacity);
  const hide = () => fadeOut(opacity);
  const areHidden = () => opacity.get() === 0;

  return {
    style,
    hide,
    toggle: () => (areHidden() ? show() : hide()),
    /** For a control that can't be seen the tap only brings the controls up. */
    ifSeen: (act: () => void) => () => (areHidden() ? show() : act()),
  };
}
