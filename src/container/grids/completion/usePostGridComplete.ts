import { useMutation } from '@tanstack/react-query';
import { shouldRetry } from '@/data';
import { getGrid, type GridCompletion } from '@/domain/grids';
import { GRID_REWARD, unclaimedRewards, type UnclaimedReward } from './unclaimedRewards';

type Asked = GridCompletion & { gridId: number };
type Place = Pick<UnclaimedReward, 'artistId' | 'resultPage'>;

/**
 * Gives the cards in the slots away for the grid's reward, which has to be claimed next with the id that
 * this resolves to. A failure also brings up the page's failure view.
 */
export function usePostGridComplete(place: Place) {
  const { mutateAsync: postGridComplete } = useMutation({
    mutationKey: GRID_REWARD,
    // The cards may be spent although the answer never comes.
    onMutate: (asked: Asked) => unclaimedRewards.keep({ ...asked, ...place, askedAt: Date.now() }),
    mutationFn: async (asked: Asked) => {
      const { gridId, ...completion } = asked;
      const { data } = await getGrid().gridControllerCompleteGrid(gridId, completion);
      const { gridStatusId } = data;
      await unclaimedRewards.keep({ ...asked, ...place, gridStatusId });
      return gridStatusId;
    },
    // The same cards can't be spent twice.
    retry: shouldRetry,
    throwOnError: true,
  });
  return { postGridComplete };
}
