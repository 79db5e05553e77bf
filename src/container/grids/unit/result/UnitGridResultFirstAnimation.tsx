/*
 * Loads the pictures of up to four used cards, tells the parent when that is done, and on
 * isAnimationStart lets the cards fly from scattered places into one stack. A Card runs its own
 * delayed flight and fade-in, while the component around them fades the box that holds them all.
 * The last card lands 1400 ms after the start (600 + 800), and the stack fades between 1600 and
 * 2100 ms.
 */
import { Image } from 'expo-image';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { heightRatioForVossel, widthRatioForVossel } from '@/design-system/tokens';

/** Where a card lies in a box of 480 by 640. */
interface Pose {
  x: number;
  y: number;
  /**
   * In degrees. The card turns about its middle, so x and y tell where its corner would lie if it
   * weren't turned.
   */
  rotate: number;
}

/** The first card lies on top of the stack and comes last. */
const FLIGHTS: { delay: number; from: Pose; to: Pose }[] = [
  {
    delay: 600,
    from: { x: 269.85, y: 5.48, rotate: -5 },
    to: { x: 176, y: 224, rotate: 0 },
  },
  {
    delay: 450,
    from: { x: 5.85, y: 97.48, rotate: 5 },
    to: { x: 174.33, y: 222.9, rotate: -1 },
  },
  {
    delay: 300,
    from: { x: 56.32, y: 372, rotate: -10 },
    to: { x: 173.51, y: 222.36, rotate: 1.5 },
  },
  {
    delay: 150,
    from: { x: 299.86, y: 309.28, rotate: 2 },
    to: { x: 172.69, y: 221.32, rotate: -2 },
  },
];
const WIDTH = { from: 160, to: 128 };

interface UnitGridResultFirstAnimationProps {
  frontImages: string[];
  isAnimationStart: boolean;
  /** Called once all pictures have loaded, or have failed to. */
  onImagesLoadEnd: () => void;
}

/** The used cards fly into a stack, which then fades. */
export function UnitGridResultFirstAnimation({
  frontImages,
  isAnimationStart,
  onImagesLoadEnd,
}: UnitGridResultFirstAnimationProps) {
  // Holds indexes and not a count, so a picture that reports twice still counts once.
  const loaded = useRef(new Set<number>());
  const opacity = useSharedValue(1);
  const fadeOut = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    if (isAnimationStart) opacity.set(withDelay(1600, withTiming(0, { duration: 500 })));
  }, [isAnimationStart, opacity]);

  // Pictures after the fourth have no flight and aren't waited for. Two pictures take the first
  // two flights, with a zIndex of 2 and 1.
  const cards = FLIGHTS.slice(0, frontImages.length);
  return (
    <View style={styles.layer}>
      <Animated.View style={[styles.box, fadeOut]}>
        {cards.map((flight, index) => (
          <Card
            key={index}
            {...flight}
            source={frontImages[index]!}
            zIndex={cards.length - index}
            isAnimationStart={isAnimationStart}
            onLoadEnd={() => {
              loaded.current.add(index);
              if (loaded.current.size === cards.length) onImagesLoadEnd();
            }}
          />
        ))}
      </Animated.View>
    </View>
  );
}

interface CardProps {
  source: string;
  delay: number;
  from: Pose;
  to: Pose;
  zIndex: number;
  isAnimationStart: boolean;
  onLoadEnd: () => void;
}

function Card({ source, delay, from, to, zIndex, isAnimationStart, onLoadEnd }: CardProps) {
  const moved = useSharedValue(0);
  const opacity = useSharedValue(0);

  useEffect(() => {
    if (!isAnimationStart) return;
    const duration = 800;
    const easing = Easing.inOut(Easing.cubic);
    moved.set(withDelay(delay, withTiming(1, { duration, easing })));
    opacity.set(withDelay(delay, withTiming(1, { duration })));
  }, [isAnimationStart, delay, moved, opacity]);

  // The view keeps its layout width of 160 and is scaled down to 0.8. For the first card at the
  // end, inset is 16 and translateX is 176 - 16 = 160; the scaling then brings the left edge to
  // 176. The moves stand before the scale in the list, or they would be scaled as well.
  const style = useAnimatedStyle(() => {
    const between = (start: number, end: number) => start + moved.get() * (end - start);
    const width = between(WIDTH.from, WIDTH.to);
    // A view is scaled about its middle, and the poses tell its corner.
    const inset = (WIDTH.from - width) / 2;
    return {
      opacity: opacity.get(),
      transform: [
        { translateX: between(from.x, to.x) - inset },
        { translateY: between(from.y, to.y) - inset * heightRatioForVossel },
        { scale: width / WIDTH.from },
        { rotate: `${between(from.rotate, to.rotate)}deg` },
      ],
    };
  });

  return (
    <Animated.View style={[styles.card, { zIndex }, style]}>
      <Image
        source={source}
        accessibilityLabel=""
        onLoadEnd={onLoadEnd}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

/**
 * The box keeps its size in smaller windows and hangs over their edges, because the poses are
 * fixed numbers within it.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  box: { width: 480, height: 640, flexShrink: 0 },
  card: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: WIDTH.from,
    aspectRatio: widthRatioForVossel,
  },
});
