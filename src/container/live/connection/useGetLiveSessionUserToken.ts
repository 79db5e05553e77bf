import { queryOptions, useSuspenseQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/data';
import { liveSessionApi } from '@/domain/liveSessions';
import { requireId } from './requireId';

/** What lets the fan into the chat and the call of a broadcast. */
export const liveSessionUserTokenQuery = (liveSessionId: number) =>
  queryOptions({
    queryKey: QUERY_KEYS.liveSessions.userToken({ liveSessionId }),
    queryFn: async () =>
      (await liveSessionApi.getLiveSessionUserToken(requireId(liveSessionId))).data.callToken,
  });

export const useGetLiveSessionUserToken = (liveSessionId: number) =>
  useSuspenseQuery(liveSessionUserTokenQuery(liveSessionId));
