/*
 * Puts the stages of a pick on one page, in layers. Once the page has arrived, the intro film
 * plays; its cue, not its end, moves the view model on to selecting, and the cards fade in over
 * the running film. A confirmed pick fades them out, and a result mounts the result animation
 * beneath them. The view model owns the stage, while the flags kept here only say what has
 * finished on screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorOccurredView, withErrorBoundary } from '@/design-system/components/failure';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { TavioLoading } from '@/design-system/overlays/loading';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { SpinResultAnimation } from './result/SpinResultAnimation';
import { ShowFilm } from './ShowFilm';
import { SpinSelectVosselLayout } from './SpinSelectVosselLayout';
import { useHasArrived } from './useHasArrived';
import { useSpinSelectCardViewModel } from './useSpinSelectCardViewModel';

/** The fan's own card is gone. Here they pick one of 16 others; only the result leads on. */
function SpinSelectCard(props: MainScreenProps<'SpinSelectCardScreen'>) {
  const page = useSpinSelectCardViewModel(props);
  useNoBackWhile(!page.isErrorOccurred);
  const hasArrived = useHasArrived();
  const [isIntroOver, setIsIntroOver] = useState(false);
  // The cards outlast the selecting stage: they stay mounted until their fade-out reports its end,
  // even if the result is there sooner.
  const [areCardsGone, setAreCardsGone] = useState(false);

  // This return stands after the hooks, whose order must be the same on each render. It takes down
  // films and cards but keeps the state, so the page goes on from its old stage after a refresh.
  if (page.isErrorOccurred) {
    return <ErrorOccurredView isNavigateToRootOnBackClick onRefresh={page.onErrorRefresh} />;
  }
  // A result also removes an intro film that has not ended, so the two films are not mounted
  // together.
  const hasResult = page.stage === 'success';
  return (
    <View style={styles.page}>
      {hasArrived && !isIntroOver && !hasResult && (
        <ShowFilm
          name="spin-head.mp4"
          cueAt={3.2}
          onCue={page.setIntroEnded}
          onEnd={() => setIsIntroOver(true)}
          onError={page.onFilmError}
        />
      )}
      {hasResult && (
        <SpinResultAnimation
          vossel={page.outcome}
          onResultView={page.onResultView}
          onError={page.onFilmError}
          onOtherSpinResultButtonClick={page.onOtherSpinResultButtonClick}
          onSpinFinishButtonClick={page.onSpinFinishButtonClick}
        />
      )}
      {page.stage !== 'intro' && !areCardsGone && (
        <SpinSelectVosselLayout
          isOffered={page.stage === 'selecting'}
          selectedItem={page.selectedItem}
          onSpinCardClick={page.onSpinCardClick}
          onCTAClick={page.onCTAClick}
          onGone={() => setAreCardsGone(true)}
        />
      )}
      {(!hasArrived || (page.stage === 'loading' && isIntroOver)) && <TavioLoading />}
    </View>
  );
}

export default withErrorBoundary(SpinSelectCard, { isNavigateToRootOnBackClick: true });

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: tavioColors.Mono900 },
});
