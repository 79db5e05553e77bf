/*
 * Posts the cards of both pairs, claims the reward and opens the result. Completing gives the
 * gridStatusId that the claim and the result page need, so the calls must run in turn. All of it
 * runs inside useOneAtATime, whose flag also blocks going back.
 */
import { AppLogger } from '@/core/logger';
import { useCurrentArtistId } from '@/data';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import type { UnitGridSpec } from '@/domain/grids';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { refreshGridsAndCards } from '../completion/refreshGridsAndCards';
import { useOpenGridResult } from '../completion/useOpenGridResult';
import { usePostGridClaimReward } from '../completion/usePostGridClaimReward';
import { usePostGridComplete } from '../completion/usePostGridComplete';
import { getSlots, type UnitGridPairs } from './pairs';

const RESULT_PAGE = 'UnitGridResultScreen';

/**
 * Trades two pairs for the card of both members, and shows it in place of the page. Should a link have closed
 * the page, the next grid shows it.
 */
export function useCombineCards(grid: UnitGridSpec) {
  const untilHere = useUntilHere();
  const openGridResult = useOpenGridResult();
  const place = { artistId: useCurrentArtistId(), resultPage: RESULT_PAGE } as const;
  const { postGridComplete } = usePostGridComplete(place);
  const { postGridClaimReward } = usePostGridClaimReward();

  const [isCombining, combine] = useOneAtATime(async (pairs: UnitGridPairs) => {
    // getSlots leaves out empty slots: two full pairs give four entries, three cards give three.
    const completion = {
      gridId: Number(grid.id),
      editionId: grid.edition.id,
      slots: getSlots(pairs, grid.slots),
    };
    try {
      const gridStatusId = await postGridComplete(completion);
      await postGridClaimReward(gridStatusId);
      refreshGridsAndCards();
      await untilHere();
      openGridResult({ ...completion, ...place, gridStatusId });
    } catch (failure) {
      // A failure in any step ends here. The steps after it are skipped, and the caller's pairs
      // stay as they are.
      AppLogger.error('Cards could not be combined', failure);
    }
  });
  useNoBackWhile(isCombining);
  return { isCombining, combine };
}
