import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useCurrentArtistId } from '../artistQueries/useCurrentArtistId';
import { eventRewardCheckQuery } from './eventRewardCheckQuery';

/** Whether a reward waits to be claimed. Asked anew it gives undefined when nobody has ever said. */
export function useGetCheckEventRewards() {
  const cache = useQueryClient();
  const query = eventRewardCheckQuery(useCurrentArtistId());
  const { refetch } = useQuery(query);
  return {
    checkAgain: async () => {
      await refetch();
      // A link may have selected another artist meanwhile, for whom the result would speak.
      return cache.getQueryData(query.queryKey)?.isClaimable;
    },
  };
}
