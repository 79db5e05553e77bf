import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { assets } from '@/design-system/assets';
import type { Reveal } from './useReveal';

/** The light is wider than the card before it. */
const WIDER_THAN_CARD = 187 / 127;
const aspectRatioBlurBackground = 0.748;

/** How wide the light behind a card of this width is. */
export const getBlurWidth = (cardWidth: number) => cardWidth * WIDER_THAN_CARD;

/** How high the light behind a card of this width is. */
export const getBlurHeight = (cardWidth: number) =>
  getBlurWidth(cardWidth) / aspectRatioBlurBackground;

/** The light behind a won card. */
export function SpinResultFadeBlurAnimation({ reveal }: { reveal: Reveal }) {
  const { widths, blurOpacity, blurWidth } = reveal;
  const style = useAnimatedStyle(() => ({
    opacity: blurOpacity.get(),
    transform: [{ scale: blurWidth.get() / widths.peak }],
  }));
  return (
    <Animated.Image
      source={assets.IMAGE_SPIN_RESULT_BLUR}
      alt=""
      resizeMode="contain"
      style={[
        styles.light,
        { width: getBlurWidth(widths.peak), height: getBlurHeight(widths.peak) },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  light: { position: 'absolute' },
});
