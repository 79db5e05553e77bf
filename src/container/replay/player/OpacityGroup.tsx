import { useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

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
  const shown = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  // Browsers know nothing of touches in an animated style.
  const touches = { pointerEvents: isTouchable ? 'box-none' : 'none' } as const;
  return <Animated.View style={[style, touches, shown]}>{children}</Animated.View>;
}
