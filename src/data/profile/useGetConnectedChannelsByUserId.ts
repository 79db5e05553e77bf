import { getChannel } from '@/domain/channels';
import { useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';
import { freshness, type ProfileParams, type ProfileRead } from './profileRead';

/** All member channels, as they stand for a user. */
export function useGetConnectedChannelsByUserId({ userId, refetchOnMount }: ProfileRead) {
  const { data, refetch } = useArtistSuspenseQuery({
    queryKey: QUERY_KEYS.liveChannels.connectedChannelsByUserId,
    queryFnController: (params: ProfileParams) => getChannel().channelControllerGetChannels(params),
    params: { userId },
    ...freshness(refetchOnMount),
  });
  return { connectedChannels: data, refetchConnectedChannels: refetch };
}
