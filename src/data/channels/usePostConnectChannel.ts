import { useMutation, type UseMutationOptions } from '@tanstack/react-query';
import { channelApi } from '@/domain/channels';
import { refreshLiveData } from './refreshLiveData';

interface ConnectRequest {
  artistId: string | undefined;
  /** Ids of the members whose channels are joined. */
  channelIds: number[];
}

/** Joins member channels that the user's membership has room for. It is tried once, unless told otherwise. */
export const usePostConnectChannel = ({ retry }: Pick<UseMutationOptions, 'retry'> = {}) =>
  useMutation({
    retry,
    mutationFn: async ({ artistId, channelIds }: ConnectRequest) => {
      if (!artistId) throw new Error('Artist ID must not be undefined');
      await channelApi.postConnectChannel(artistId, channelIds);
    },
    onSuccess: refreshLiveData,
  });
