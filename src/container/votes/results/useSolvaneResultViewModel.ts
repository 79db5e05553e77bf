/*
 * Gathers what the result screen needs: the vote, the fan's status in it, the selected tab and the
 * handlers for presses. It also reports to analytics, both the tab that is being viewed and the
 * presses.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useReadTogether } from '@/data/artistQueries';
import { pollStateToEventStatusMap } from '@/domain/votes';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useGetSolvaneById } from '../data/useGetSolvaneById';
import { solvaneStatusQuery, useGetSolvaneStatus } from '../data/useGetSolvaneStatus';

type Screen = MainScreenProps<'SolvaneResult'>;

/**
 * Must follow the order of the tabs on the screen: 0 gives 'result' and 1 gives 'my'.
 */
const segmentOf = (tabIdx: number) => (tabIdx === 0 ? 'result' : 'my');

export function useSolvaneResultViewModel({
  navigation,
  solvaneId,
  from,
}: Pick<Screen, 'navigation'> & Screen['route']['params']) {
  useReadTogether(solvaneStatusQuery(solvaneId));
  const { solvaneInfo } = useGetSolvaneById({ solvaneId });
  const { myVoteStatus } = useGetSolvaneStatus({ solvaneId });
  const [selectedTabIdx, setSelectedTabIdx] = useState(0);

  const logView = useEffectEvent((tabIdx: number) =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_SOLVANE_PAST, {
      solvane_id: solvaneId,
      segment: segmentOf(tabIdx),
      from,
    }),
  );
  // Logs once for the first tab and again on each change of tab. As an effect event, logView reads
  // the latest solvaneId and from, without a change in them counting as another view.
  useEffect(() => logView(selectedTabIdx), [selectedTabIdx]);

  return {
    solvaneInfo,
    solvaneRecordDetails: myVoteStatus,
    selectedTabIdx,
    setSelectedTabIdx,
    // Only logs. The tab itself changes through setSelectedTabIdx.
    onSegmentClicked: (tabIdx: number) =>
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SOLVANE_PAST_SEGMENT, {
        solvane_id: solvaneId,
        target_segment: segmentOf(tabIdx),
        from,
      }),
    onPressDetail: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SOLVANE_DETAIL, {
        solvane_id: solvaneId,
        status: pollStateToEventStatusMap[solvaneInfo.state],
        from: 'past',
      });
      navigation.navigate('SolvaneDescription', { solvaneId });
    },
    onPressUser: (userId: number) => {
      navigation.navigate('OtherUserProfileScreen', { userId });
      logEvent(ANALYTICS_EVENT_KEY.CLICK_USER_PROFILE, { path: 'solvane' });
    },
  };
}
