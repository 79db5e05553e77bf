/*
 * Plays the reveal of a spin's outcome as one sequence over a film. The film is held until the
 * card's front, its back and the layout are ready; its cue then starts play, which awaits one
 * animation after another and moves the stage on between them. The stage frees the page step by
 * step: first the burst of light, then the buttons, then scrolling. The animations, the page, the
 * card and the buttons all work on the same reveal object.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  RevealPage,
  SpinResultVossel,
  startAvailableVosselBlurAnimation,
  startFirstBlurBackgroundAnimation,
  startFirstVosselAnimation,
  startResultLayoutAnimation,
  useReveal,
  useSpinResultLoadState,
  useStartOfShow,
} from '@/container/reveal';
import { isPremiumClass } from '@/design-system/cards';
import type { Vossel } from '@/domain/cards';
import { ShowFilm } from '../ShowFilm';
import { PremiumBurst } from './PremiumBurst';
import { SpinResultCTA } from './SpinResultCTA';
import { SpinResultTitle } from './SpinResultTitle';

interface SpinResultAnimationProps {
  /** The won card; none when the spin has failed. */
  vossel?: Vossel | null;
  onResultView: () => void;
  onError?: () => void;
  onOtherSpinResultButtonClick: () => void;
  onSpinFinishButtonClick: () => void;
}

/** Reveals what the fan has picked, and then offers the ways on. */
export function SpinResultAnimation({
  vossel,
  onResultView,
  onError,
  onOtherSpinResultButtonClick,
  onSpinFinishButtonClick,
}: SpinResultAnimationProps) {
  const reveal = useReveal();
  // Only play moves this on. With a card it runs reveal, light, result, rest; a failed spin goes
  // straight from reveal to result.
  const [stage, setStage] = useState<'reveal' | 'light' | 'result' | 'rest'>('reveal');
  const { isAllReady, setReady } = useSpinResultLoadState(['front', 'back', 'layout']);
  const hasStarted = useStartOfShow(isAllReady);
  const isPremium = isPremiumClass(vossel?.class ?? '');
  const hasResult = stage === 'result' || stage === 'rest';

  // Reported on mount, not when the card is seen. The effect event keeps the dependency list empty
  // although the callback changes with each render.
  const reportView = useEffectEvent(onResultView);
  useEffect(() => reportView(), []);

  // Started by the film's cue, so picture and film stay in step. Background and card move at the
  // same time, and both must be done before the stage changes.
  const play = async () => {
    await Promise.all([
      startFirstBlurBackgroundAnimation(reveal),
      startFirstVosselAnimation(reveal, { isRotate: Boolean(vossel) }),
    ]);
    if (vossel) {
      setStage('light');
      await startAvailableVosselBlurAnimation(reveal);
    }
    // Set before the layout animation is awaited: the buttons can be pressed while it still runs,
    // but scrolling waits for its end.
    setStage('result');
    await startResultLayoutAnimation(reveal);
    setStage('rest');
  };

  return (
    <>
      <ShowFilm
        name="spin-tail.mp4"
        paused={!hasStarted}
        cueAt={2.4}
        onCue={() => void play()}
        onError={onError}
      />
      <RevealPage
        reveal={reveal}
        title={<SpinResultTitle collectionId={vossel?.collectionId} />}
        isScrollable={stage === 'rest'}
        onLayoutEnd={() => setReady('layout')}
      >
        <SpinResultVossel
          reveal={reveal}
          vossel={vossel}
          isShowPremiumLottie={isPremium}
          isPremiumLottiePlaying={hasResult}
          onImageLoadEnd={setReady}
        />
        {isPremium && (
          <PremiumBurst cardWidth={reveal.widths.settled} isPlaying={stage !== 'reveal'} />
        )}
      </RevealPage>
      <SpinResultCTA
        reveal={reveal}
        disabled={!hasResult}
        onOtherSpinResultButtonClick={onOtherSpinResultButtonClick}
        onSpinFinishButtonClick={onSpinFinishButtonClick}
      />
    </>
  );
}
