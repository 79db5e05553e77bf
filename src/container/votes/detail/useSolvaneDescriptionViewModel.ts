/*
 * Gathers what the page of a vote shows and does: it joins the vote with the user's balance, sets
 * the screen's name on focus, logs the opening and decides where the button leads.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent, SCREEN_NAME } from '@/core/analytics';
import { PollType, pollStateToEventStatusMap } from '@/domain/votes';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { SharedUIStore } from '@/stores';
import { isPastOrNow } from '@/utils/time';
import { useGetVuno } from '@/wallet';
import { useGetSolvaneById } from '../data/useGetSolvaneById';

type Page = MainScreenProps<'SolvaneDescription'>;

interface SolvaneDescriptionOptions {
  navigation: Page['navigation'];
  solvaneId: Page['route']['params']['solvaneId'];
}

export function useSolvaneDescriptionViewModel({
  navigation,
  solvaneId,
}: SolvaneDescriptionOptions) {
  const vote = useGetSolvaneById({ solvaneId });
  const { solvaneInfo, ongoingPollEndTime } = vote;
  // Stands at 0 as long as no balance is known.
  const { vunoAmount = 0 } = useGetVuno();

  useFocusEffect(() => SharedUIStore.getState().setScreenName(SCREEN_NAME.SOLVANE_DETAIL_SCREEN));
  // An effect event sees the latest values without being a dependency, so the effect below can run
  // once for each mount and a refresh doesn't log the opening again.
  const onOpened = useEffectEvent(() => {
    const status = pollStateToEventStatusMap[solvaneInfo.state];
    logEvent(ANALYTICS_EVENT_KEY.VIEW_SOLVANE_DETAIL, { solvane_id: solvaneId, status });
  });
  useEffect(() => onOpened(), []);

  const isInPreparation = vote.pollsLength === 0 && solvaneInfo.state === 'ongoing';

  return {
    solvaneInfo,
    /** Without a poll there is nothing to vote on yet, whatever the vote's own period says. */
    votingState: isInPreparation ? 'upcoming' : solvaneInfo.state,
    pollsLength: vote.pollsLength,
    upcomingPollsList: vote.upcomingPollsList,
    pastPollsList: vote.pastPollsList,
    body: vote.body,
    myVunoAmount: vunoAmount,
    refreshing: vote.isRefetchingSolvaneInfo,
    onRefresh: () => void vote.refetchSolvaneInfo(),

    onNextButton: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SOLVANE_DETAIL_CTA, { solvane_id: solvaneId });
      // The clock is read at the press, since the poll may have ended after the page was drawn.
      // With an end at 12:00, a press at 12:00 sharp already leads to the notice. This comes
      // before the poll's type, so it holds for every type.
      if (ongoingPollEndTime && isPastOrNow(ongoingPollEndTime)) {
        navigation.navigate('VoteClosed');
      } else if (solvaneInfo.pollType === PollType.SINGLE) {
        const pollId = solvaneInfo.ongoingPollId;
        navigation.navigate('SolvanePollChooseOptionSingle', { solvaneId, pollId });
      }
      // The app has no page for voting on a combination.
    },
  };
}
