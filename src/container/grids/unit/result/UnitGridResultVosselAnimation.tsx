/*
 * Reports when the reward's front, back and layout are ready and, 2500 ms after isAnimationStart,
 * plays the reveal step by step. play awaits the animations one group after another and moves
 * stage on between them; stage decides what shines, what can be pressed and whether the page
 * scrolls. The reveal object is handed to the animations as well as to the page and the card,
 * which ties them together.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import {
  RevealPage,
  SpinResultVossel,
  startAvailableVosselBlurAnimation,
  startFirstBlurBackgroundAnimation,
  startFirstVosselAnimation,
  startResultLayoutAnimation,
  useReveal,
  useSpinResultLoadState,
} from '@/container/reveal';
import { GridCompleteFooter } from '../../result/GridCompleteFooter';
import { GridCompleteHeaderSection } from '../../result/GridCompleteHeaderSection';
import { GridResultWash } from '../../result/GridResultWash';
import type { GridStatusResult } from '../../result/useGetGridStatusResult';
import { InfiniteScrollingCardAnimation } from './InfiniteScrollingCardAnimation';

/**
 * The used cards have faded by 1600 + 500 = 2100 ms, which leaves 400 ms before the reward comes.
 */
const REVEAL_AFTER_MS = 2500;

interface UnitGridResultVosselAnimationProps {
  result: GridStatusResult;
  memberNames: string[];
  frontImages: string[];
  isAnimationStart: boolean;
  /** Called when the reward can be shown. */
  onReady: () => void;
  onFinishButtonClick: () => void;
  onShareButtonClick: () => void;
}

/** Reveals the reward, and around it what the fan has achieved. */
export function UnitGridResultVosselAnimation({
  result,
  memberNames,
  frontImages,
  isAnimationStart,
  onReady,
  onFinishButtonClick,
  onShareButtonClick,
}: UnitGridResultVosselAnimationProps) {
  const { rewardCollection: reward } = result;
  const { t } = useTranslation();
  const reveal = useReveal();
  const { layoutOpacity } = reveal;
  const fadeIn = useAnimatedStyle(() => ({ opacity: layoutOpacity.get() }));
  // Moves one way, in the order written: the premium animation plays from 'shine' on, the footer's
  // buttons work from 'result' and the page scrolls at 'rest'.
  const [stage, setStage] = useState<'reveal' | 'shine' | 'result' | 'rest'>('reveal');

  const { isAllReady, setReady } = useSpinResultLoadState(['front', 'back', 'layout']);
  // The parent passes a new onReady with each render. As an effect event it needn't be a
  // dependency, so readiness is reported when isAllReady turns true and not again on later
  // renders.
  const reportReady = useEffectEvent(onReady);
  useEffect(() => {
    if (isAllReady) reportReady();
  }, [isAllReady]);

  const play = useEffectEvent(async () => {
    // Background and card move at the same time, and 'shine' waits for the slower of the two.
    await Promise.all([
      startFirstBlurBackgroundAnimation(reveal),
      startFirstVosselAnimation(reveal),
    ]);
    setStage('shine');
    await startAvailableVosselBlurAnimation(reveal);
    setStage('result');
    await startResultLayoutAnimation(reveal);
    setStage('rest');
  });
  useEffect(() => {
    if (!isAnimationStart) return;
    // Leaving the page before the delay is over clears the timer, so the reveal isn't begun for a
    // page that is gone.
    const timer = setTimeout(() => void play(), REVEAL_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isAnimationStart]);

  return (
    <>
      <Animated.View style={[styles.wash, fadeIn]}>
        <GridResultWash gridColor={result.gridColor} />
      </Animated.View>
      <RevealPage
        reveal={reveal}
        title={
          <GridCompleteHeaderSection
            memberName={memberNames.join(' & ')}
            title={t('UNIT_GRID_RESULT_TITLE', { season: reward.season })}
            completedCount={result.completedCount}
          />
        }
        background={<InfiniteScrollingCardAnimation frontImages={frontImages} />}
        isScrollable={stage === 'rest'}
        onLayoutEnd={() => setReady('layout')}
      >
        <SpinResultVossel
          reveal={reveal}
          vossel={reward}
          isShowPremiumLottie
          isPremiumLottiePlaying={stage !== 'reveal'}
          onImageLoadEnd={setReady}
        />
      </RevealPage>
      <Animated.View style={[styles.footer, fadeIn]}>
        <GridCompleteFooter
          completedAt={result.completedAt}
          disabled={stage === 'reveal' || stage === 'shine'}
          onAgainPress={onFinishButtonClick}
          onSharePress={onShareButtonClick}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  wash: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  footer: { position: 'absolute', bottom: 0, width: '100%' },
});
