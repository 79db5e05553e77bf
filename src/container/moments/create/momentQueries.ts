import { queryOptions, useMutation, useSuspenseQuery } from '@tanstack/react-query';
import { PointControllerGetPointSkusKind } from '@/constants/serverEnumerations';
import { ASYNC_STORAGE_KEY, storageQuery } from '@/core/storage';
import { artistQuery, getQueryClient, QUERY_KEYS } from '@/data';
import { pointQuery, pointUIVisibilityQuery } from '@/data/points';
import { getLiveSession } from '@/domain/liveMoments';
import { getPoint, totalOf } from '@/domain/points';
import type { FormFile } from '@/domain/user';
import type { LiveMomentArtist } from '@/navigation/main/params/live';

/** The fan's points of the moment's artist: a link may have selected another one. */
export const momentPointsQuery = (artistId: string) => ({
  ...artistQuery(pointQuery, artistId),
  // More are sold outside the app.
  refetchOnWindowFocus: 'always' as const,
});

export const pointSkusQuery = (kind: PointControllerGetPointSkusKind) =>
  queryOptions({
    queryKey: QUERY_KEYS.point.getPointSkus({ kind }),
    queryFn: async () => (await getPoint().pointControllerGetPointSkus({ kind })).data,
    staleTime: 0,
  });

export const momentCountQuery = (liveSessionId: number) =>
  queryOptions({
    queryKey: QUERY_KEYS.liveSessions.momentsCount({ liveSessionId }),
    queryFn: async () =>
      (await getLiveSession().liveSessionControllerGetLiveSessionMomentCount(liveSessionId)).data
        .count,
  });

/** All that the page waits for on which a moment is bought. */
export const momentSaleQueries = ({ liveSessionId, artistId }: LiveMomentArtist) =>
  [
    momentPointsQuery(artistId),
    pointSkusQuery(PointControllerGetPointSkusKind.live_moment),
    momentCountQuery(liveSessionId),
    storageQuery(ASYNC_STORAGE_KEY.IsLiveVosselConfirmDialogDoNotShow),
    pointUIVisibilityQuery,
  ] as const;

/** For the page before: what has been read by then, the fan needn't wait for. */
export function readMomentSaleAhead(artistInfo: LiveMomentArtist): void {
  const [points, skus, count, doNotAsk, visibility] = momentSaleQueries(artistInfo);
  const cache = getQueryClient();
  void cache.prefetchQuery(points);
  void cache.prefetchQuery(skus);
  void cache.prefetchQuery(count);
  void cache.prefetchQuery(doNotAsk);
  void cache.prefetchQuery(visibility);
}

/** What can be bought for points, with its prices. */
export function useGetPointSkus({ kind }: { kind: PointControllerGetPointSkusKind }) {
  const { data: pointSkus } = useSuspenseQuery(pointSkusQuery(kind));
  return { pointSkus };
}

/** How many moments the fan has made of a broadcast. */
export function useGetLiveMomentCount(liveSessionId: number) {
  const { data: liveMomentCount } = useSuspenseQuery(momentCountQuery(liveSessionId));
  return { liveMomentCount };
}

interface NewLiveMoment {
  liveSessionId: number;
  addLiveSessionMomentReq: { file: FormFile };
}

export function usePostLiveMoment() {
  const { mutateAsync: postLiveMoment } = useMutation({
    mutationFn: ({ liveSessionId, addLiveSessionMomentReq }: NewLiveMoment) =>
      getLiveSession().liveSessionControllerAddLiveSessionMoment(
        liveSessionId,
        addLiveSessionMomentReq,
      ),
  });
  return { postLiveMoment };
}

/** Asks the server itself: an answer that is still on its way may be older than what it is asked about. */
export async function readMomentCount(liveSessionId: number): Promise<number> {
  const { queryKey } = momentCountQuery(liveSessionId);
  const { data } =
    await getLiveSession().liveSessionControllerGetLiveSessionMomentCount(liveSessionId);
  getQueryClient().setQueryData(queryKey, data.count);
  return data.count;
}

export async function readMomentPoints(artistId: string): Promise<number> {
  const { queryKey } = momentPointsQuery(artistId);
  const { data } = await getPoint().pointControllerGetPoint({ artistId });
  getQueryClient().setQueryData(queryKey, data);
  return totalOf(data);
}
