import { useGridRewardDialog } from '@/container/gridSlots';
import { outcomeOf } from '@/container/missionCompletion';
import { invalidateArtistQueries, invalidateQueriesByIncludes, QUERY_KEYS } from '@/data';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { usePostAttendanceChallengeComplete } from './usePostAttendanceChallengeComplete';

/** Claims the card for all eight missions, and hands it over. */
export function useClaimSpecialVossel(challengeId: string, onEnded: () => void) {
  const { postAttendanceChallengeComplete } = usePostAttendanceChallengeComplete();
  const { openGridRewardDialog } = useGridRewardDialog();

  const [isClaiming, claim] = useOneAtATime(async () => {
    try {
      const reward = await postAttendanceChallengeComplete({ id: challengeId });
      openGridRewardDialog({ reward, onConfirm: () => undefined });
    } catch (failure) {
      const outcome = outcomeOf(failure);
      if (outcome === 'ended') onEnded();
      // When only an earlier answer got lost, the card is there and shows in the grid.
      if (outcome !== 'done') return;
    }
    void invalidateArtistQueries({
      queryKeys: QUERY_KEYS.attendance.available,
      refetchType: 'all',
    });
    void invalidateQueriesByIncludes({ queryKeys: QUERY_KEYS.vossel.all });
  });
  useNoBackWhile(isClaiming);

  return { isClaiming, claim: () => void claim() };
}
