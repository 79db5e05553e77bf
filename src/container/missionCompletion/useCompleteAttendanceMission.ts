import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { isAxiosError } from 'axios';
import { useTranslation } from 'react-i18next';
import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { invalidateQueriesByIncludes, QUERY_KEYS, serverCodeOf } from '@/data';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import type { MainStackParamList } from '@/navigation/main/params';
import type { AttendanceMissionParams } from '@/navigation/main/params/common';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { usePostAttendanceMissionComplete } from './usePostAttendanceMissionComplete';

interface MissionCompletionOptions extends Pick<
  AttendanceMissionParams,
  'challengeId' | 'stageName' | 'rewardMember'
> {
  onSuccess?: () => void;
}

type Outcome = 'done' | 'ended' | 'failed';

function outcomeOf(failure: unknown): Outcome {
  const status = isAxiosError(failure) ? failure.response?.status : undefined;
  if (status === 400) return 'ended';
  const isLocked = serverCodeOf(failure) === TavioErrorDetailDtoCode.CONCURRENT_REQUEST_LOCKED;
  // A report is repeated when its answer got lost, and then refused if the first one had counted.
  return status === 409 && !isLocked ? 'done' : 'failed';
}

/**
 * For the page where a mission of the Start challenge is done: it passes on its route's parameters, and
 * calls `completeAttendanceMission` when the fan has done what the mission asks. That leads back to the
 * Start tab, where the reward flies in. Outside a mission the call does nothing. It never fails: when the
 * server can't be reached, the fan is told and stays.
 */
export function useCompleteAttendanceMission({
  challengeId,
  stageName,
  rewardMember,
  onSuccess,
}: MissionCompletionOptions) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const ifStillHere = useIfStillHere();
  const { showToast } = useToastStore();
  const { postAttendanceMissionComplete } = usePostAttendanceMissionComplete();

  const tell = (message: string) => showToast({ type: ToastStatus.INFO, message });

  const openHome = (params: MainStackParamList['BottomTabNavigator']) => {
    // Home would take what it read a moment ago for new.
    void invalidateQueriesByIncludes({ queryKeys: QUERY_KEYS.attendance.all });
    ifStillHere(() =>
      navigation.reset({ index: 0, routes: [{ name: 'BottomTabNavigator', params }] }),
    );
  };

  const [isCompleteLoading, complete] = useOneAtATime(
    async (id: string | number, stage: string) => {
      const report = postAttendanceMissionComplete({ id, stageName: stage });
      const outcome = await report.then((): Outcome => 'done', outcomeOf);
      if (outcome === 'failed') return tell(t('SNACKBAR_FAIL'));
      if (outcome === 'ended') {
        tell(t('ATTENDANCE_GRID_ONBOARDING_EXPIRED_ERROR'));
        const path = 'mission_compeleted';
        logEvent(ANALYTICS_EVENT_KEY.TOAST_START_TIMEOUT, { member: rewardMember, path });
        return openHome({ screen: 'Home', params: { screen: 'Main' } });
      }
      const reward = { rewardAnimationStageName: stage };
      openHome({ screen: 'Home', params: { screen: 'Start', params: reward } });
      onSuccess?.();
    },
  );

  return {
    isCompleteLoading,
    completeAttendanceMission: async () => {
      if (challengeId && stageName) await complete(challengeId, stageName);
    },
  };
}
