import { useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useInert } from '@/design-system/motion/useInert';

interface OpacityGroupProps {
  opacity: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Takes touches only while it can be seen fully. */
export function OpacityGroup({ opacity, style, children }: OpacityGroupProps) {
  const [isTouchable, setIsTouchable] = useState(() => opacity.get() === 1);
  useAnimatedReaction(
    () => opacity.get() === 1,
    (isFull, before) => {
      if (isFull !== before) scheduleOnRN(setIsTouchable, isFull);
    },
  );
  const ref = useInert(!isTouchable);
  const shown = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    // As a property: in browsers an animated view knows no "box-none" in its style.
    <Animated.View
      ref={ref}
      pointerEvents={isTouchable ? 'box-none' : 'none'}
      style={[style, shown]}
    >
      {children}
    </Animated.View>
  );
}
