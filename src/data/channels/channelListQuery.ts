import { channelApi } from '@/domain/channels';
import { artistQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';

/** All member channels of the selected artist, for `useArtistSuspenseQuery`. */
export const channelListOptions = {
  queryKey: QUERY_KEYS.liveChannels.list,
  queryFnController: ({ artistId }: { artistId: string }) => channelApi.getChannelList(artistId),
};

export const channelListQuery = (artistId: string) => artistQuery(channelListOptions, artistId);
