import { useMutation } from '@tanstack/react-query';
import { channelApi } from '@/domain/channels';
import { refreshLiveData } from './refreshLiveData';

/** Leaves a member's channel. The server refuses with 400 within 7 days of joining. */
export const usePostDisconnectChannel = () =>
  useMutation({
    mutationFn: ({ channelId }: { channelId: number }) =>
      channelApi.postDisconnectChannel(channelId),
    onSuccess: refreshLiveData,
  });
