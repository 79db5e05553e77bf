import {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const FADE = { duration: 300 };
const HOLD = 3000;

/** Controls that come at a tap and leave by themselves. */
export function useFadingControls() {
  const opacity = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const show = () =>
    opacity.set(withSequence(withTiming(1, FADE), withDelay(HOLD, withTiming(0, FADE))));
  const hide = () => opacity.set(withTiming(0, FADE));
  const areHidden = () => opacity.get() === 0;

  return {
    style,
    hide,
    toggle: () => (areHidden() ? show() : hide()),
    /** For a control that can't be seen the tap only brings the controls up. */
    ifSeen: (act: () => void) => () => (areHidden() ? show() : act()),
  };
}
