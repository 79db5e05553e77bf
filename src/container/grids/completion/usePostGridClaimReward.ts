import { useMutation } from '@tanstack/react-query';
import { shouldRetry } from '@/data';
import { getGrid } from '@/domain/grids';
import { GRID_REWARD, unclaimedRewards } from './unclaimedRewards';
import { unlessRefused } from './unlessRefused';

/**
 * Resolves to nothing when the reward has arrived before, and only its answer got lost: the id is the
 * server's own, so what it refuses is a reward that it has given.
 */
async function claim(gridStatusId: number | string) {
  const answer = getGrid().gridControllerGetRewardVossel({ gridStatusId });
  const reward = await unlessRefused(answer);
  await unclaimedRewards.markClaimed(gridStatusId);
  return reward;
}

/**
 * Claims the reward of a completed grid. Without a card in the answer, the grid's result tells what the
 * reward was. With `isQuiet` a failure doesn't bring up the page's failure view.
 */
export function usePostGridClaimReward({ isQuiet = false } = {}) {
  const { mutateAsync: postGridClaimReward } = useMutation({
    mutationKey: GRID_REWARD,
    mutationFn: claim,
    retry: shouldRetry,
    throwOnError: !isQuiet,
  });
  return { postGridClaimReward };
}
