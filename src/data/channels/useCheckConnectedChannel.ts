import { ChannelListType } from '@/domain/channels';
import { useArtistStore } from '@/stores';
import { useGetChannelList } from './useGetChannelList';

/** Tells whether the user has joined a channel of the selected artist. Until that is known they have not. */
export function useCheckConnectedChannel() {
  const artistId = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.id);
  const { data: connected = [] } = useGetChannelList(artistId, ChannelListType.CONNECTED);
  return (channelId: number): boolean => connected.some(({ id }) => id === channelId);
}
