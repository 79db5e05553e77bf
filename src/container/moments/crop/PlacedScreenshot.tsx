import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import type { Box, Placement } from './cropGeometry';

interface PlacedScreenshotProps {
  /** Of the frame that the screenshot lies under. */
  frameWidth: number;
  box: Box;
  placement: SharedValue<Placement>;
  /** The picture, which fills the box. */
  children: ReactNode;
}

/** A screenshot where the fan has put it, about the middle of its parent. */
export function PlacedScreenshot({ frameWidth, box, placement, children }: PlacedScreenshotProps) {
  const placed = useAnimatedStyle(() => {
    const { translateX, translateY, scale } = placement.get();
    return {
      transform: [
        { translateX: translateX * frameWidth },
        { translateY: translateY * frameWidth },
        { scale },
      ],
    };
  });
  const size = { width: box.width * frameWidth, height: box.height * frameWidth };
  return (
    <View style={styles.middle}>
      <Animated.View style={[styles.box, size, placed]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  box: { flexShrink: 0 },
});
