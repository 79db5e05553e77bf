/*
 * Gives the parent a handle whose one method vibrates and flashes a layer over the screen. The
 * layer is mounted all the time at opacity 0 and lets touches through.
 */
import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { tavioColors } from '@/design-system/tokens';
import { vibrate } from '@/platform/haptics';

export interface ScreenshotFlash {
  triggerFlash(): void;
}

/** The flash over the whole screen when a picture of the show is taken. */
export function ScreenshotOverlay({ ref }: { ref?: Ref<ScreenshotFlash> }) {
  const opacity = useSharedValue(0);
  useImperativeHandle(
    ref,
    () => ({
      triggerFlash: () => {
        vibrate('impactLight');
        // Up in 80 ms and down in 200. Another call during a flash replaces the running sequence
        // and rises from the opacity reached so far.
        opacity.set(
          withSequence(withTiming(1, { duration: 80 }), withTiming(0, { duration: 200 })),
        );
      },
    }),
    [opacity],
  );
  const flashing = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View pointerEvents="none" style={[styles.flash, flashing]} />;
}

const styles = StyleSheet.create({
  flash: { ...StyleSheet.absoluteFill, backgroundColor: tavioColors.Dim30Mono0 },
});
