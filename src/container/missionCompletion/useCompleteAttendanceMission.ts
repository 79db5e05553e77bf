import { useTranslation } from 'react-i18next';
import type { MainStackParamList } from '@/navigation/main/params';
import type { AttendanceMissionParams } from '@/navigation/main/params/common';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { outcomeOf, type Outcome } from './outcomeOf';
import { useEndStartChallenge } from './useEndStartChallenge';
import { useOpenHomeAnew } from './useOpenHomeAnew';
import { usePostAttendanceMissionComplete } from './usePostAttendanceMissionComplete';

interface MissionCompletionOptions extends Pick<
  AttendanceMissionParams,
  'challengeId' | 'stageName' | 'rewardMember'
> {
  /** Opened while the server is still told, for what the fan did is worth seeing. */
  nextPage?: keyof MainStackParamList;
  onSuccess?: () => void;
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
  nextPage,
  onSuccess,
}: MissionCompletionOptions) {
  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const openHomeAnew = useOpenHomeAnew(nextPage);
  const endStartChallenge = useEndStartChallenge(nextPage);
  const { postAttendanceMissionComplete } = usePostAttendanceMissionComplete();

  const [isCompleteLoading, complete] = useOneAtATime(
    async (id: string | number, stage: string) => {
      const report = postAttendanceMissionComplete({ id, stageName: stage });
      const outcome = await report.then((): Outcome => 'done', outcomeOf);
      if (outcome === 'failed') {
        return showToast({ type: ToastStatus.INFO, message: t('SNACKBAR_FAIL') });
      }
      if (outcome === 'ended') {
        return endStartChallenge({ member: rewardMember, path: 'mission_compeleted' });
      }
      openHomeAnew('Start', { rewardAnimationStageName: stage });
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
