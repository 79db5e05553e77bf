/*
 * Turns the onboarding's route params into its analytics events and its two ways out: back, or on
 * through the attendance mission.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { useCompleteAttendanceMission } from '@/container/missionCompletion';
import { ANALYTICS_EVENT_KEY, logEvent, SCREEN_NAME } from '@/core/analytics';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { SharedUIStore } from '@/stores';
import { missionEntry } from './missionEntry';

export function useSolvaneOnboardingViewModel({
  navigation,
  route: { params = {} },
}: MainScreenProps<'SolvaneOnboarding'>) {
  // A page opened without params gets an empty object. The callback is split off, so the mission's
  // hook receives only the remaining params.
  const { refreshHome, ...mission } = params;
  const { challengeId, stageName, rewardMember } = mission;
  const { completeAttendanceMission, isCompleteLoading } = useCompleteAttendanceMission(mission);

  useFocusEffect(() => SharedUIStore.getState().setScreenName(SCREEN_NAME.SOLVANE_SCREEN));
  useEffect(
    () => logEvent(ANALYTICS_EVENT_KEY.VIEW_SOLVANE_ONBOARDING, missionEntry(rewardMember)),
    [rewardMember],
  );

  return {
    isCompleteLoading,
    onBack: navigation.goBack,
    onConfirm: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SOLVANE_ONBOARDING_CTA, missionEntry(rewardMember));
      // Both are needed: a challenge without a stage name just leads back.
      if (challengeId && stageName) void completeAttendanceMission();
      else navigation.goBack();
      // Runs on either way, if the opener gave one.
      refreshHome?.();
    },
  };
}
