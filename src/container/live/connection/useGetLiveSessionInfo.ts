/*
 * Describes the request for one broadcast's details as query options, which the suspending hook
 * below reads through.
 */
import { queryOptions, useSuspenseQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/data';
import { liveSessionApi } from '@/domain/liveSessions';
import { requireId } from './requireId';

/** Always read anew, because a broadcast may have ended. */
export const liveSessionInfoQuery = (liveSessionId: number) =>
  queryOptions({
    queryKey: QUERY_KEYS.liveSessions.detail({ liveSessionId }),
    // The id is checked inside the query function, so 0 or NaN fails the query before any request.
    queryFn: async () => (await liveSessionApi.getLiveSessionInfo(requireId(liveSessionId))).data,
    staleTime: 0,
  });

export const useGetLiveSessionInfo = (liveSessionId: number) =>
  useSuspenseQuery(liveSessionInfoQuery(liveSessionId));
