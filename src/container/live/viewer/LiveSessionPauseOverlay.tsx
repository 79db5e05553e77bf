import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tavioColors } from '@/design-system/tokens';
import type { FadingProps } from '../chat';

/** Stands in the chat's place while the fan looks at what the show is about. */
export function LiveSessionPauseOverlay({ style, pointerEvents }: FadingProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Animated.View
      pointerEvents={pointerEvents}
      style={[styles.bar, { bottom: bottom + 33 }, style]}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 16,
    left: 16,
    height: 2,
    backgroundColor: tavioColors.Violet300,
  },
});
