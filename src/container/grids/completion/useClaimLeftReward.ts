import { useEffect, useEffectEvent } from 'react';
import { AppLogger } from '@/core/logger';
import { getQueryClient, useCurrentArtistId } from '@/data';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import { getVossel } from '@/domain/cards';
import { getGrid } from '@/domain/grids';
import { ArtistStore } from '@/stores';
import { refreshGridsAndCards } from './refreshGridsAndCards';
import {
  firstCardOf,
  GRID_REWARD,
  unclaimedRewards,
  type UnclaimedReward,
} from './unclaimedRewards';
import { unlessRefused } from './unlessRefused';
import { useOpenGridResult } from './useOpenGridResult';
import { usePostGridClaimReward } from './usePostGridClaimReward';

/** A slow server may still take the cards within this time. */
const TAKES_CARDS_WITHIN_MS = 10 * 60 * 1000;

/**
 * When the answer to a completion got lost, only the cards tell whether the server has taken them. Then it
 * gives the same answer again.
 */
async function findGridStatusId(left: UnclaimedReward) {
  const card = await unlessRefused(getVossel().vosselControllerGetOwnedByMe(firstCardOf(left)));
  if (!card?.inventory.usedForGrid) return undefined;
  const { gridId, editionId, slots } = left;
  const answer = getGrid().gridControllerCompleteGrid(gridId, { editionId, slots });
  return (await unlessRefused(answer))?.gridStatusId;
}

/**
 * For each page of a grid: claims the reward of an earlier one whose claim failed or was cut short. At a grid
 * of the same artist, what came of it shows in place of the page. Should it fail again, the next grid tries.
 */
export function useClaimLeftReward(): void {
  const artistId = useCurrentArtistId();
  const openGridResult = useOpenGridResult();
  const untilHere = useUntilHere();
  const { postGridClaimReward } = usePostGridClaimReward({ isQuiet: true });

  const claimLeftReward = useEffectEvent(async () => {
    // Another page is about to get its reward, and shows it.
    if (getQueryClient().isMutating({ mutationKey: GRID_REWARD }) > 0) return;
    const left = await unclaimedRewards.first(artistId);
    if (!left) return;
    const gridStatusId = left.gridStatusId ?? (await findGridStatusId(left));
    if (!gridStatusId) {
      const { askedAt = 0 } = left;
      if (Date.now() - askedAt >= TAKES_CARDS_WITHIN_MS) await unclaimedRewards.take(left);
      return;
    }
    if (!left.isClaimed) {
      await unclaimedRewards.keep({ ...left, gridStatusId });
      await postGridClaimReward(gridStatusId);
      refreshGridsAndCards();
    }
    if (left.artistId !== artistId) return;
    await untilHere();
    // A link to another artist's grid may have taken over the page, and selects that artist first.
    if (ArtistStore.getState().getCurrentArtist() !== left.artistId) return;
    if (await unclaimedRewards.take(left)) openGridResult({ ...left, gridStatusId });
  });
  // A link to another artist's grid takes the dialog with it that would lead to the result. The fan may come back.
  useEffect(() => {
    claimLeftReward().catch((failure: unknown) =>
      AppLogger.error('A reward is still to be claimed', failure),
    );
  }, [artistId]);
}
