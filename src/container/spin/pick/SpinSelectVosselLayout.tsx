/*
 * Lays the closed cards and their confirm button over the page and fades the whole layer in or out
 * with isOffered. The choice is not held here: a tap goes up as a position and comes back as
 * selectedItem, which marks the card and enables the button. On the way out the animation and a
 * timer run side by side, and the timer tells the parent when it can unmount the layer.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SCREEN_STYLE } from '@/design-system/theme';
import { ClosedCard } from './ClosedCard';
import { SpinCardsLayout } from './SpinCardsLayout';
import { SpinSelectCardCTA } from './SpinSelectCardCTA';

const FADE_MS = 300;
/**
 * Used both as the delay of the fade-out and in the timer, so that the two end together: 200 + 300
 * = 500 ms after isOffered has turned false.
 */
const GOES_AFTER_MS = 200;

interface SpinSelectVosselLayoutProps {
  /** Fades the cards in; without it they fade out. */
  isOffered: boolean;
  /**
   * Undefined while nothing is chosen. Position 0 is a real choice, so compare with undefined and
   * don't test for truth.
   */
  selectedItem?: number;
  onSpinCardClick: (position: number) => void;
  onCTAClick: () => void;
  /** Called when the cards have faded out. */
  onGone: () => void;
}

/** The 16 closed cards, and the button that turns one of them over. */
export function SpinSelectVosselLayout({
  isOffered,
  selectedItem,
  onSpinCardClick,
  onCTAClick,
  onGone,
}: SpinSelectVosselLayoutProps) {
  const { t } = useTranslation();
  // The timer calls the newest onGone without depending on it. The parent passes a new function on
  // each render, which as a dependency would start the wait afresh every time.
  const leave = useEffectEvent(onGone);

  useEffect(() => {
    if (isOffered) return;
    const timer = setTimeout(() => leave(), GOES_AFTER_MS + FADE_MS);
    return () => clearTimeout(timer);
  }, [isOffered]);

  return (
    <Animated.View style={[StyleSheet.absoluteFill, isOffered ? styles.coming : styles.going]}>
      <SafeAreaView style={styles.page}>
        <SpinCardsLayout
          title={t('SPIN_SELECT_CARD_TITLE')}
          spaceAbove={68}
          renderCard={(position) => (
            <ClosedCard
              position={position}
              isChosen={position === selectedItem}
              onPress={() => onSpinCardClick(position)}
            />
          )}
        />
        <SpinSelectCardCTA
          text={t('SPIN_SELECT_CARD_CTA')}
          disabled={selectedItem === undefined}
          onClick={onCTAClick}
        />
      </SafeAreaView>
    </Animated.View>
  );
}

/**
 * With 'both', the first frame holds during the delay and the last one after the end. Otherwise
 * the cards would flash back to full opacity if they were unmounted a moment after the fade.
 */
const fade = {
  animationDuration: FADE_MS,
  animationTimingFunction: 'ease-in-out',
  animationFillMode: 'both',
} as const;

const styles = StyleSheet.create({
  coming: { animationName: { from: { opacity: 0 }, to: { opacity: 1 } }, ...fade },
  going: {
    animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
    animationDelay: GOES_AFTER_MS,
    ...fade,
  },
  // The film plays on behind the cards.
  page: { ...SCREEN_STYLE.container, backgroundColor: 'transparent' },
});
