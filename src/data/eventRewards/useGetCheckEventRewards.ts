import { useQuery } from '@tanstack/react-query';
import { useCurrentArtistId } from '../artistQueries/useCurrentArtistId';
import { eventRewardCheckQuery } from './eventRewardCheckQuery';

/** Whether a reward waits to be claimed. Asked anew it gives undefined when nobody has ever said. */
export function useGetCheckEventRewards() {
  const { refetch } = useQuery(eventRewardCheckQuery(useCurrentArtistId()));
  return { checkAgain: async () => (await refetch()).data?.isClaimable };
}
