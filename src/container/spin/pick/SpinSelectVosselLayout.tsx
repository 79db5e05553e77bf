import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { SCREEN_STYLE } from '@/design-system/theme';
import { ClosedCard } from './ClosedCard';
import { SpinCardsLayout } from './SpinCardsLayout';
import { SpinSelectCardCTA } from './SpinSelectCardCTA';

const FADE = { duration: 300 };
const GOES_AFTER_MS = 200;

interface SpinSelectVosselLayoutProps {
  /** Fades the cards in; without it they fade out. */
  isOffered: boolean;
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
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const leave = useEffectEvent(onGone);

  useEffect(() => {
    if (isOffered) {
      opacity.set(withTiming(1, FADE));
      return;
    }
    const whenGone = (isDone?: boolean) => {
      'worklet';
      if (isDone) scheduleOnRN(leave);
    };
    opacity.set(withDelay(GOES_AFTER_MS, withTiming(0, FADE, whenGone)));
  }, [isOffered, opacity]);

  return (
    <Animated.View style={[StyleSheet.absoluteFill, fade]}>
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

const styles = StyleSheet.create({
  // The film plays on behind the cards.
  page: { ...SCREEN_STYLE.container, backgroundColor: 'transparent' },
});
