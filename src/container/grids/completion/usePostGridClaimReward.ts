import { useMutation } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { shouldRetry } from '@/data';
import { getGrid } from '@/domain/grids';
import { unclaimedRewards, type UnclaimedReward } from './unclaimedRewards';

const MAY_PASS = [401, 408, 429];

/** The id is the server's own: what it refuses for good is a reward that it has given before. */
const wasGiven = (failure: unknown): boolean => {
  const status = isAxiosError(failure) ? (failure.response?.status ?? 0) : 0;
  return status >= 400 && status < 500 && !MAY_PASS.includes(status) && !shouldRetry(0, failure);
};

/** Resolves to nothing when the reward has arrived before, and only its answer got lost. */
async function claim(gridStatusId: UnclaimedReward['gridStatusId']) {
  const answer = getGrid().gridControllerGetRewardVossel({ gridStatusId });
  const reward = await answer.then(
    ({ data }) => data,
    (failure: unknown) => {
      if (!wasGiven(failure)) throw failure;
    },
  );
  await unclaimedRewards.remove(gridStatusId);
  return reward;
}

/**
 * Claims the reward of a completed grid. Without a card in the answer, the grid's result tells what the
 * reward was. With `isQuiet` a failure doesn't bring up the page's failure view.
 */
export function usePostGridClaimReward({ isQuiet = false } = {}) {
  const { mutateAsync: postGridClaimReward } = useMutation({
    mutationFn: claim,
    retry: shouldRetry,
    throwOnError: !isQuiet,
  });
  return { postGridClaimReward };
}
