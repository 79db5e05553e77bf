import { useQuery } from '@tanstack/react-query';
import { useCurrentArtistId } from '../artistQueries/useCurrentArtistId';
import { eventRewardCheckQuery } from './eventRewardCheckQuery';

/** Whether a reward waits to be claimed; undefined while the server hasn't said. */
export function useGetCheckEventRewards() {
  const { data, refetch } = useQuery(eventRewardCheckQuery(useCurrentArtistId()));
  return {
    isClaimable: data?.isClaimable,
    checkAgain: async () => (await refetch()).data?.isClaimable,
  };
}
