import { useMutation, type UseMutationOptions } from '@tanstack/react-query';
import { isOutage } from '@/core/api';
import { channelApi } from '@/domain/channels';
import { refreshLiveData } from './refreshLiveData';

interface ConnectRequest {
  artistId: string | undefined;
  /** Ids of the members whose channels are joined. */
  channelIds: number[];
}

/** Only the answer may have got lost. */
async function haveJoined(artistId: string, channelIds: number[]): Promise<boolean> {
  const channels = await channelApi.getChannelList(artistId).catch(() => undefined);
  const joined = channels?.data.filter(({ isConnected }) => isConnected).map(({ id }) => id);
  return channelIds.every((id) => joined?.includes(id));
}

/** Joins member channels that the user's membership has room for. It is tried once, unless told otherwise. */
export const usePostConnectChannel = ({ retry }: Pick<UseMutationOptions, 'retry'> = {}) =>
  useMutation({
    retry,
    mutationFn: async ({ artistId, channelIds }: ConnectRequest) => {
      if (!artistId) throw new Error('Artist ID must not be undefined');
      try {
        await channelApi.postConnectChannel(artistId, channelIds);
      } catch (failure) {
        if (!isOutage(failure) || !(await haveJoined(artistId, channelIds))) throw failure;
      }
    },
    onSuccess: refreshLiveData,
  });
