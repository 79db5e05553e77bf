/*
 * Claims the special card, opens the reward dialog for it and marks the cached challenge and cards
 * as out of date. A claim that fails as already done is treated as a success, with the card read
 * anew. An ended challenge is reported through onEnded instead.
 */
import { useGridRewardDialog } from '@/container/gridSlots';
import { outcomeOf } from '@/container/missionCompletion';
import {
  invalidateArtistQueries,
  invalidateQueriesByIncludes,
  QUERY_KEYS,
  useCurrentArtistId,
} from '@/data';
import { outdateCardCounts } from '@/data/cards';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import type { Vossel } from '@/domain/cards';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { readSpecialVossel } from './readSpecialVossel';
import { usePostAttendanceChallengeComplete } from './usePostAttendanceChallengeComplete';

/** Claims the card for all eight missions, and hands it over. */
export function useClaimSpecialVossel(challengeId: string, onEnded: () => void) {
  const { postAttendanceChallengeComplete } = usePostAttendanceChallengeComplete();
  const { openGridRewardDialog } = useGridRewardDialog();
  const artistId = useCurrentArtistId();
  const untilHere = useUntilHere();

  // Starts the dialog without being waited for, so the claim can finish first. Without a card
  // there is nothing to open.
  const handOver = (reward: Vossel | null) => {
    if (!reward) return;
    void untilHere().then(() => openGridRewardDialog({ reward, onConfirm: () => undefined }));
  };

  const [isClaiming, claim] = useOneAtATime(async () => {
    try {
      handOver(await postAttendanceChallengeComplete({ id: challengeId }));
    } catch (failure) {
      // Anything but 'done' leaves here and skips the refresh below, 'ended' after telling the
      // caller.
      const outcome = outcomeOf(failure);
      if (outcome === 'ended') onEnded();
      if (outcome !== 'done') return;
      // Only an earlier answer got lost. Should this one too, the grid still shows the card.
      await readSpecialVossel(artistId).then(handOver, () => undefined);
    }
    // Reached after a fresh claim and after an earlier one alike. With 'all', queries that no
    // mounted component uses are fetched again too.
    void invalidateArtistQueries({
      queryKeys: QUERY_KEYS.attendance.available,
      refetchType: 'all',
    });
    void invalidateQueriesByIncludes({ queryKeys: QUERY_KEYS.vossel.all });
    outdateCardCounts();
  });
  // Holds back navigation for as long as the claim is under way.
  useNoBackWhile(isClaiming);

  return { isClaiming, claim: () => void claim() };
}
