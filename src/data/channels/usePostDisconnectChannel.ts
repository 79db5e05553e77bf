import { useMutation } from '@tanstack/react-query';
import { channelApi } from '@/domain/channels';
import { isMissing } from '../refusals';
import { refreshLiveData } from './refreshLiveData';

/** Leaves a member's channel. The server refuses with 400 within 7 days of joining. */
export const usePostDisconnectChannel = () =>
  useMutation({
    mutationFn: async ({ channelId }: { channelId: number }) => {
      try {
        await channelApi.postDisconnectChannel(channelId);
      } catch (failure) {
        // They have left it before.
        if (!isMissing(failure)) throw failure;
      }
    },
    // Also after a failure: only the answer may have got lost.
    onSettled: refreshLiveData,
  });
