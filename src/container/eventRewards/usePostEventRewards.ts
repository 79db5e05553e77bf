import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useCurrentArtistId } from '@/data';
import { refreshCardSummaries } from '@/data/cards';
import { eventRewardCheckQuery } from '@/data/eventRewards';
import { getEventReward, type EventRewardClaimItem } from '@/domain/eventRewards';
import { PAGE_SIZE } from './useGetEventRewards';

/** Whether the server has taken a claim that seems to have failed: only the answer may have got lost. */
async function areRequested(artistName: string, asked: readonly EventRewardClaimItem[]) {
  const { eventRewardControllerEventList } = getEventReward();
  const { data } = await eventRewardControllerEventList({ artistName, page: 1, size: PAGE_SIZE });
  return data.items.some(({ id, isClaimed }) => isClaimed && asked.some((one) => one.id === id));
}

/** Asks for all rewards of the selected artist's events, of which the fan sees these. Fails unless they are taken. */
export function usePostEventRewards() {
  const artistId = useCurrentArtistId();
  const cache = useQueryClient();

  const { mutateAsync: postEventRewards } = useMutation({
    mutationFn: async (rewards: readonly EventRewardClaimItem[]) => {
      const asked = rewards.filter(({ isClaimed }) => !isClaimed);
      try {
        await getEventReward().eventRewardControllerClaimReward({ artistName: artistId });
      } catch (failure) {
        if (!(await areRequested(artistId, asked))) throw failure;
      }
    },
    onSuccess: () => {
      refreshCardSummaries();
      const { queryKey } = eventRewardCheckQuery(artistId);
      void cache.invalidateQueries({ queryKey, refetchType: 'all' });
    },
  });
  return { postEventRewards };
}
