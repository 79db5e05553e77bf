/*
 * Drives the pick as a small state machine: the film's cue opens selecting, a confirmed pick is
 * posted as loading, and a usable answer leads to success. The handlers change the state only from
 * the stage they belong to, so a late cue or tap can't turn it back. Film failures are tracked
 * apart from the stage, and accepting one leaves the round where it stood. Once the server has
 * counted the pick, tickets and cards are read again, even if the answer can't be shown.
 */
import { useRef, useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { refreshCardSummaries } from '@/data/cards';
import { refreshSpinTickets, usePostSpinComplete, wasPickedBefore } from '@/data/spin';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import type { SpinResult } from '@/domain/spin';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { ArtistStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { CARD_COUNT } from './SpinCardsLayout';

/**
 * The index may be missing only while selecting. From loading on it is required, so a result can
 * be read at the picked place.
 */
type SpinSelectCardState =
  | { type: 'intro' }
  | { type: 'selecting'; selectedIndex?: number }
  | { type: 'loading'; selectedIndex: number }
  | { type: 'success'; selectedIndex: number; result: SpinResult };

/** The cards of a round, each as a design: even the one that was won is not yet a copy to open. */
function readCards(answer: SpinResult): SpinResult | undefined {
  // A position on the page is an index into this list, so an answer of another length can't be
  // matched to the cards.
  if (!Array.isArray(answer) || answer.length !== CARD_COUNT) return undefined;
  // Null entries stay null in their places, which keeps the positions in step and marks where the
  // spin would have failed.
  return answer.map((card) => card && { ...card, tokenId: 0, vunoAmount: 0, tokenAddress: '' });
}

export function useSpinSelectCardViewModel({
  navigation,
  route,
}: MainScreenProps<'SpinSelectCardScreen'>) {
  const { spinId } = route.params;
  // Thrown while rendering, so the error boundary around the page catches it.
  if (!spinId) throw new Error('No spin was named whose card is to be picked');

  const [state, setState] = useState<SpinSelectCardState>({ type: 'intro' });
  // Goes from none to shown to accepted, and never back.
  const [filmFailure, setFilmFailure] = useState<'none' | 'shown' | 'accepted'>('none');
  // Tells the page of the other cards whether to turn them over in view. A ref is enough, as
  // nothing here renders from it.
  const isFirstEntry = useRef(true);
  const untilHere = useUntilHere();
  const { mutateAsync: postSpinComplete } = usePostSpinComplete();

  const refreshTickets = () => refreshSpinTickets(ArtistStore.getState().getCurrentArtist());

  const [, complete] = useOneAtATime(async (selectedIndex: number) => {
    setState({ type: 'loading', selectedIndex });
    // Still undefined after the try in two cases: the server says the pick was made before, or
    // readCards turned the answer down. Both go on below, because the pick has been counted.
    let result: SpinResult | undefined;
    try {
      result = readCards((await postSpinComplete({ index: selectedIndex, spinId })).data);
    } catch (failure) {
      // Any other failure has brought up the page's failure view.
      if (!wasPickedBefore(failure)) return;
    }
    // A fan who has left meanwhile must not be called back to this pick.
    void refreshTickets();
    refreshCardSummaries();
    if (result) return setState({ type: 'success', selectedIndex, result });
    // The pick counts, but the answer that showed it has been lost.
    await untilHere();
    navigation.popTo('SpinScreen');
  });

  /** The won card, null where the spin has failed. */
  const outcome = state.type === 'success' ? state.result[state.selectedIndex] : undefined;
  // Also 'fail' before there is a result, but the events that carry it are logged only from the
  // success stage.
  const type = outcome ? 'success' : 'fail';

  return {
    stage: state.type,
    selectedItem: state.type === 'intro' ? undefined : state.selectedIndex,
    outcome,

    setIntroEnded: () => {
      // After an accepted failure the film may be mounted again and give its cue twice. Without
      // this check the second one would wipe the fan's choice.
      if (state.type !== 'intro') return;
      setState({ type: 'selecting' });
      logEvent(ANALYTICS_EVENT_KEY.VIEW_SPIN_VOSSEL_SELECT_LIST);
    },
    onSpinCardClick: (position: number) => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SPIN_VOSSEL_SELECT_LIST, { vosselNum: position });
      if (state.type !== 'selecting') return;
      // A tap on the chosen card lets it go: with 5 chosen, a tap on 5 leaves none, and a tap on 7
      // chooses 7.
      setState({
        type: 'selecting',
        selectedIndex: position === state.selectedIndex ? undefined : position,
      });
    },
    onCTAClick: () => {
      if (state.type !== 'selecting' || state.selectedIndex === undefined) return;
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SPIN_VOSSEL_SELECT_LIST_CONFIRM_CTA, {
        vosselNum: state.selectedIndex,
      });
      void complete(state.selectedIndex);
    },

    isErrorOccurred: filmFailure === 'shown',
    /** The fan is told of the first film that fails. From then on the show does without. */
    onFilmError: filmFailure === 'none' ? () => setFilmFailure('shown') : undefined,
    onErrorRefresh: () => setFilmFailure('accepted'),

    onResultView: () => logEvent(ANALYTICS_EVENT_KEY.VIEW_SPIN_VOSSEL_SELECT_RESULT, { type }),
    onOtherSpinResultButtonClick: () => {
      if (state.type !== 'success' || !navigation.isFocused()) return;
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SPIN_VOSSEL_NOT_SELECT, { type });
      // The whole result travels in the params, so the next page needs no request of its own.
      navigation.navigate('SpinOtherCardScreen', {
        isFirstEntry: isFirstEntry.current,
        spinResultVosselList: state.result,
        selectedItem: state.selectedIndex,
      });
      // Cleared only after the params have been read: the first visit gets true, later ones false.
      isFirstEntry.current = false;
    },
    onSpinFinishButtonClick: () => {
      if (state.type !== 'success' || !navigation.isFocused()) return;
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SPIN_VOSSEL_SELECT_RESULT_CTA, { type });
      void refreshTickets();
      navigation.popTo('SpinScreen');
    },
  };
}
