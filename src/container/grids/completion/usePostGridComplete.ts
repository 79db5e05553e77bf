import { useMutation } from '@tanstack/react-query';
import { shouldRetry } from '@/data';
import { getGrid, type GridCompletion } from '@/domain/grids';
import { unclaimedRewards, type UnclaimedReward } from './unclaimedRewards';

/**
 * Gives the cards in the slots away for the grid's reward, which has to be claimed next with the id that
 * this resolves to. A failure also brings up the page's failure view.
 */
export function usePostGridComplete({ resultPage }: Pick<UnclaimedReward, 'resultPage'>) {
  const { mutateAsync: postGridComplete } = useMutation({
    mutationFn: async ({ gridId, ...completion }: GridCompletion & { gridId: number }) => {
      const { data } = await getGrid().gridControllerCompleteGrid(gridId, completion);
      const { gridStatusId } = data;
      await unclaimedRewards.add({ gridStatusId, editionId: completion.editionId, resultPage });
      return gridStatusId;
    },
    // The same cards can't be spent twice.
    retry: shouldRetry,
    throwOnError: true,
  });
  return { postGridComplete };
}
