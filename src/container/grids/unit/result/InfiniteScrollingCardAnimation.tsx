/*
 * Moves a clipped row, which holds the pictures twice, by the length of one copy and over again.
 * Both ends of that move look the same, so the jump back can't be seen.
 */
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { size } from '@/design-system/theme';
import { widthRatioForVossel } from '@/design-system/tokens';

const GAP = 32;
const MS_PER_CARD = 5000;

/** The used cards pass by without end, from left to right. All but one fit into the window. */
export function InfiniteScrollingCardAnimation({ frontImages }: { frontImages: string[] }) {
  const { width: windowWidth } = useWindowDimensions();
  const width = Math.min(windowWidth, size.TAVIO_MAX_WIDTH);
  const count = frontImages.length;
  const step = width / Math.max(1, count - 1);
  // Four pictures on a width of 360 give a step of 120, and the row goes from -524 to -44. At
  // either end the first picture of one copy has its left edge at -28.
  const start = -(step - GAP) / 2 - count * step;
  // Wide windows show the same strip, at the speed of one as wide as they are.
  const duration = count * MS_PER_CARD * (width / windowWidth);

  const passed = useSharedValue(0);
  useEffect(() => {
    // withRepeat begins each round where the first one began. After a change of duration the strip
    // would otherwise loop over just a part of its way.
    passed.set(0);
    passed.set(withRepeat(withTiming(1, { duration, easing: Easing.linear }), -1));
  }, [passed, duration]);
  const move = useAnimatedStyle(() => ({
    transform: [{ translateX: start + passed.get() * count * step }],
  }));

  return (
    <View style={[styles.strip, { width }]}>
      <Animated.View style={[styles.row, move]}>
        {[...frontImages, ...frontImages].map((image, index) => (
          <Image
            key={index}
            source={image}
            accessibilityLabel=""
            style={[styles.card, { width: step - GAP }]}
          />
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { overflow: 'hidden' },
  row: { flexDirection: 'row' },
  card: {
    flexShrink: 0,
    aspectRatio: widthRatioForVossel,
    marginHorizontal: GAP / 2,
    borderRadius: 8,
  },
});
