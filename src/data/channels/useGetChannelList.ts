import { useQuery } from '@tanstack/react-query';
import { ChannelListType, type Channel } from '@/domain/channels';
import { channelListQuery } from './channelListQuery';

const connectedOf = (channels: Channel[]) => channels.filter(({ isConnected }) => isConnected);

/** The member channels of an artist. Nobody waits for them: they are missing until they have been read. */
export const useGetChannelList = (artistId: string | undefined, listType: ChannelListType) =>
  useQuery({
    ...channelListQuery(artistId ?? ''),
    enabled: Boolean(artistId),
    select: listType === ChannelListType.CONNECTED ? connectedOf : undefined,
  });
