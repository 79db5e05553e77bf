/*
 * Tracks which choice is picked and leads from it to the amount screen. The same index selects
 * from the choices and from their prepared contents, so both have to be in the same order. Before
 * a pick, the poll's own content shows.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { PollChoice } from '@/domain/votes';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { isPastOrNow } from '@/utils/time';
import { useGetPollDetail } from '../data/useGetPollDetail';

export function useSolvanePollChooseOptionSingleViewModel({
  navigation,
  route,
}: MainScreenProps<'SolvanePollChooseOptionSingle'>) {
  const { solvaneId, pollId } = route.params;
  const { pollChoices, mainContentInfo, selectedContent, pollInfo } = useGetPollDetail({ pollId });
  /** -1 while nothing is chosen. */
  const [chosenPollChoiceIdx, setChosenPollChoiceIdx] = useState(-1);
  // Index -1 finds nothing in an array, so this is undefined until a choice is picked.
  const chosen = pollChoices[chosenPollChoiceIdx];

  const log = (event: string) => logEvent(event, { solvane_id: solvaneId });
  const onOpen = useEffectEvent(() => log(ANALYTICS_EVENT_KEY.VIEW_SOLVANE_VOTE));
  useEffect(() => onOpen(), []);

  const vote = (pollChoice: PollChoice) => {
    log(ANALYTICS_EVENT_KEY.CLICK_SOLVANE_VOTE_CTA);
    // Checked at the press, as the poll may have closed since the screen opened.
    if (isPastOrNow(pollInfo.endDate)) return navigation.navigate('VoteClosed');
    navigation.navigate('SolvanePollDecideVunoAmount', {
      pollChoice,
      pollInfo: { ...pollInfo, solvaneId },
    });
  };

  return {
    pollChoices,
    chosenPollChoiceIdx,
    content: selectedContent[chosenPollChoiceIdx] ?? mainContentInfo,
    onPressHorizontalImgCard: setChosenPollChoiceIdx,
    /** Missing while nothing is chosen, as is the button. */
    onPressCTAButton: chosen && (() => vote(chosen)),
  };
}
