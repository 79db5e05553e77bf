import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useCurrentArtistId } from '@/data';
import { refreshCardSummaries } from '@/data/cards';
import { eventRewardCheckQuery, useGetCheckEventRewards } from '@/data/eventRewards';
import { getEventReward } from '@/domain/eventRewards';

/** Asks for all rewards of the selected artist's events. Fails when they could not be asked for. */
export function usePostEventRewards() {
  const artistId = useCurrentArtistId();
  const cache = useQueryClient();
  const { checkAgain } = useGetCheckEventRewards();

  const { mutateAsync: postEventRewards } = useMutation({
    mutationFn: async () => {
      try {
        await getEventReward().eventRewardControllerClaimReward({ artistName: artistId });
      } catch (failure) {
        // Where nothing is left to ask for, only the answer got lost.
        if ((await checkAgain()) !== false) throw failure;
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
