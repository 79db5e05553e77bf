/*
 * Lays out a page on which a card starts in the middle of the window and moves to its place below
 * the title. An empty box of the card's height takes part in the layout and so finds that place,
 * while the card itself is positioned absolutely and only shifted. The shared values in `reveal`
 * drive both the shift and the fading in of title and background.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenDimensions } from '@/design-system/hooks/useScreenDimensions';
import { getBlurHeight, SpinResultFadeBlurAnimation } from './SpinResultFadeBlurAnimation';
import type { Reveal } from './useReveal';

interface RevealPageProps {
  reveal: Reveal;
  title: ReactNode;
  /** Lies behind the card and its light. */
  background?: ReactNode;
  /** The card. */
  children: ReactNode;
  isScrollable: boolean;
  /** Called when the card's place is known. */
  onLayoutEnd: () => void;
}

/** Shows a card in the middle of the window, from where it moves below the title. */
export function RevealPage({
  reveal,
  title,
  background,
  children,
  isScrollable,
  onLayoutEnd,
}: RevealPageProps) {
  const { top } = useSafeAreaInsets();
  const height = getBlurHeight(reveal.widths.final);
  const start = (useScreenDimensions().height - height) / 2;
  // Equal to `start` until the box is measured, so the card can't move before its goal is known.
  const [end, setEnd] = useState(start);

  const { layoutOpacity, moved } = reveal;
  const fadeIn = useAnimatedStyle(() => ({ opacity: layoutOpacity.get() }));
  // `moved` runs from the start at 0 to the end at 1. With a start of 200 and an end of 300, 0.5
  // puts the card at 250.
  const move = useAnimatedStyle(() => ({
    transform: [{ translateY: start + moved.get() * (end - start) }],
  }));

  return (
    <ScrollView
      scrollEnabled={isScrollable}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      style={StyleSheet.absoluteFill}
    >
      <Animated.View style={[{ paddingTop: top + 68 }, fadeIn]}>{title}</Animated.View>
      <View style={styles.space} />
      <View
        onLayout={({ nativeEvent }) => {
          // Runs at each layout of the box, so `onLayoutEnd` may be called more than once.
          setEnd(nativeEvent.layout.y);
          onLayoutEnd();
        }}
        style={{ height }}
      />
      <View style={styles.space} />
      <Animated.View style={[styles.card, { height }, move]}>
        <Animated.View style={fadeIn}>{background}</Animated.View>
        <SpinResultFadeBlurAnimation reveal={reveal} />
        {children}
      </Animated.View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // The buttons lie over its end.
  content: { flexGrow: 1, paddingBottom: 120 },
  space: { flexGrow: 1 },
  card: {
    position: 'absolute',
    top: 0,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
