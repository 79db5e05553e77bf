import { useState, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { firstPressOnly, PressGate } from '../../hooks/useDebouncedPress';
import { useFocusBackHandler } from '../../hooks/useFocusBackHandler';
import { useIsInFront } from '../../hooks/useIsInFront';
import { FadingLayer } from '../../motion/FadingLayer';
import { colors } from '../../tokens';
import { keepTouch } from './keepTouch';

export interface BackDropWrapperProps {
  children?: ReactNode;
  /** Called when the dim ground is touched or the back key is pressed. */
  onClose?: () => void;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Of the dim ground alone. */
  dimStyle?: AnimatedStyle<ViewStyle>;
}

/**
 * Dims the whole screen under its children and keeps touches and the back key from what lies below. Of
 * buttons on it that are pressed almost together, only the first acts. While a link leads the user to
 * another page, it waits out of sight for them to come back.
 */
export function BackDropWrapper({
  children,
  onClose,
  wrapperStyle,
  dimStyle,
}: BackDropWrapperProps) {
  const [mayAct] = useState(firstPressOnly);
  const isInFront = useIsInFront();
  useFocusBackHandler(() => {
    onClose?.();
    return true;
  });

  return (
    <FadingLayer style={[StyleSheet.absoluteFill, wrapperStyle, !isInFront && styles.away]}>
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.dim, dimStyle]}
        onStartShouldSetResponder={() => true}
        onResponderGrant={() => {
          keepTouch();
          onClose?.();
        }}
      />
      <PressGate value={mayAct}>{children}</PressGate>
    </FadingLayer>
  );
}

const styles = StyleSheet.create({
  dim: { backgroundColor: colors.tavioDim },
  away: { display: 'none' },
});
