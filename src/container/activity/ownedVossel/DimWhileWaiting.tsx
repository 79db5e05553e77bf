import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

interface DimWhileWaitingProps {
  isWaiting: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Groups that no longer belong to the chosen filter. Those that are replaced at once never flicker. */
export const DimWhileWaiting = ({ isWaiting, style, children }: DimWhileWaitingProps) => (
  <Animated.View aria-busy={isWaiting} style={[style, styles.shown, isWaiting && styles.dimmed]}>
    {children}
  </Animated.View>
);

const styles = StyleSheet.create({
  shown: {
    opacity: 1,
    transitionProperty: 'opacity',
    transitionDuration: 150,
    transitionDelay: '0ms',
  },
  dimmed: { opacity: 0.3, transitionDelay: '200ms' },
});
