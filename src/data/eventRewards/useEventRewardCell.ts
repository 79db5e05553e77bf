import { queryOptions, useQuery } from '@tanstack/react-query';
import { tavioHttpClient } from '@/core/api';
import { createEventRewardVosselCollection } from '@/domain/cards';
import { useCurrentArtistId } from '../artistQueries/useCurrentArtistId';
import { QUERY_KEYS } from '../constants/queryKeys';

/** Whether the user can claim a card for having been at an event. */
export const eventRewardCheckQuery = (artistId: string) =>
  queryOptions({
    queryKey: QUERY_KEYS.eventRewards.check({ artistId }),
    queryFn: async () => {
      const request = { url: '/bff/v3/event-rewards/check', params: { artistId } };
      return (await tavioHttpClient<{ isClaimable: boolean }>({ method: 'GET', ...request })).data;
    },
  });

/** The cell for a reward that waits to be claimed. Unknown, it is none: the cards are there without it. */
export function useEventRewardCell() {
  const { data: cell, refetch } = useQuery({
    ...eventRewardCheckQuery(useCurrentArtistId()),
    select: (data) => createEventRewardVosselCollection({ data }),
  });
  return { eventRewardCell: cell ?? null, refetchEventReward: refetch };
}
