import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getBlurWidth } from '@/container/reveal';
import { LottiePlayer } from '@/design-system/animations';
import { assets } from '@/design-system/assets';

interface PremiumBurstProps {
  /** Of the card in its middle. */
  cardWidth: number;
  isPlaying: boolean;
}

/** The light that bursts out around a card of a premium class. It plays once. */
export function PremiumBurst({ cardWidth, isPlaying }: PremiumBurstProps) {
  const [isOver, setIsOver] = useState(false);
  if (isOver) return null;
  return (
    <LottiePlayer
      source={assets.ANIM_PREMIUM_CARD_LIGHT}
      paused={!isPlaying}
      loop={false}
      keepsPictures={false}
      style={[styles.light, { width: getBlurWidth(cardWidth) }]}
      onAnimationFinish={() => setIsOver(true)}
    />
  );
}

const styles = StyleSheet.create({
  light: { position: 'absolute', aspectRatio: 359 / 480, pointerEvents: 'none' },
});
