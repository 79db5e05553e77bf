import { useMutation, useQueryClient } from '@tanstack/react-query';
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

interface Claim {
  artistId: string;
  /** Of which the fan sees these. */
  rewards: readonly EventRewardClaimItem[];
}

/**
 * Asks for all rewards of an artist's events. Resolves to whether the server has taken the claim, or to
 * nothing when nobody can tell.
 */
export function usePostEventRewards() {
  const cache = useQueryClient();

  const { mutateAsync: postEventRewards } = useMutation({
    mutationFn: async ({ artistId, rewards }: Claim): Promise<boolean | undefined> => {
      const asked = rewards.filter(({ isClaimed }) => !isClaimed);
      try {
        await getEventReward().eventRewardControllerClaimReward({ artistName: artistId });
        return true;
      } catch {
        return areRequested(artistId, asked).catch(() => undefined);
      }
    },
    onSuccess: (_, { artistId }) => {
      refreshCardSummaries();
      const { queryKey } = eventRewardCheckQuery(artistId);
      void cache.invalidateQueries({ queryKey, refetchType: 'all' });
    },
  });
  return { postEventRewards };
}
