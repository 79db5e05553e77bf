/*
 * Joins the list of votes, the stored onboarding flag and a refresh flag from a store into what
 * the home tab draws, and supplies its handlers. The list is refetched on a pull, on the store's
 * flag, or when the onboarding screen calls back.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import {
  ASYNC_STORAGE_BOOLEAN,
  ASYNC_STORAGE_KEY,
  useGetAsyncStorageDataWithSuspense,
  useSetAsyncStorageData,
} from '@/core/storage';
import { getActiveSolvaneStatus, type SolvaneListItem } from '@/domain/votes';
import type { MainStackParamList } from '@/navigation/main/params';
import type { AttendanceMissionParams } from '@/navigation/main/params/common';
import { useSolvaneTransactionStore } from '@/stores';
import { useGetSolvaneList } from '../data/useGetSolvaneList';
import { missionEntry } from '../onboarding/missionEntry';

const ONBOARDING_KEY = ASYNC_STORAGE_KEY.IsSolvaneOnboardingCtaPressed;

export function useSolvaneHomeViewModel({
  challengeId,
  stageName,
  rewardMember,
}: AttendanceMissionParams) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { solvaneList, isRefetchingSolvaneList, refetchSolvaneList } = useGetSolvaneList();
  const { data: hasConfirmedOnboarding } = useGetAsyncStorageDataWithSuspense(ONBOARDING_KEY);
  const { mutate: storeConfirmed } = useSetAsyncStorageData(ONBOARDING_KEY);
  const { refreshSolvaneHome, setRefreshSolvaneHome } = useSolvaneTransactionStore();

  const onRefresh = () => void refetchSolvaneList();
  // onRefresh is a new function in each render. Through the effect event the effect can call it
  // without listing it, and so does not run again each time.
  const refresh = useEffectEvent(onRefresh);
  useEffect(() => {
    if (refreshSolvaneHome) {
      // Lowered before the refetch, so that one request leads to one refetch. The change runs the
      // effect again, this time without a refresh.
      setRefreshSolvaneHome(false);
      refresh();
    } else AppLogger.warn('Solvane.Home - refreshSolvaneHome : ', refreshSolvaneHome);
  }, [refreshSolvaneHome, setRefreshSolvaneHome]);

  // Travels to the onboarding screen as a param and runs when that screen calls it. Merely opening
  // the explanation does not store the confirmation.
  const handleRefreshHome = () => {
    storeConfirmed(ASYNC_STORAGE_BOOLEAN.TRUE);
    onRefresh();
  };

  // Open votes come before upcoming ones in a single list, so the tab's empty text appears only
  // when there are neither. With nothing stored yet, the onboarding row shows.
  return {
    ongoingSolvaneList: [...solvaneList.ongoingSolvanes, ...solvaneList.upcomingSolvanes],
    pastSolvaneList: solvaneList.pastSolvanes,
    refreshing: isRefetchingSolvaneList,
    onRefresh,
    isOnboardingShow: hasConfirmedOnboarding !== ASYNC_STORAGE_BOOLEAN.TRUE,

    onOnboardingPress: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SOLVANE_ONBOARDING, missionEntry(rewardMember));
      // The mission's fields go along, so the onboarding screen knows which mission the fan came
      // from.
      const mission = { challengeId, stageName, rewardMember };
      navigation.navigate('SolvaneOnboarding', { refreshHome: handleRefreshHome, ...mission });
    },
    onSolvanePress: ({ solvaneId, entireStartDate, entireEndDate }: SolvaneListItem) => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SOLVANE_DETAIL, {
        solvane_id: solvaneId,
        status: getActiveSolvaneStatus(entireStartDate, entireEndDate),
        from: 'ongoing',
      });
      navigation.navigate('SolvaneDescription', { solvaneId });
    },
    onMorePress: () => {
      navigation.navigate('PastSolvaneScreen');
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SOLVANE_HISTORY);
    },
  };
}
