/*
 * Gathers the queries behind the spin page into one object, with defaults where data is still
 * absent. The queries are first named together and then read one by one through their hooks. A
 * failed first load of status or rate is thrown during render, while pulling to refresh
 * invalidates the whole group at once.
 */
import {
  artistQuery,
  invalidateArtistQueries,
  QUERY_KEYS,
  useCurrentArtistId,
  useReadTogether,
  useRefreshControl,
} from '@/data';
import { pointQuery, useGetPoint, usePointUIVisibility } from '@/data/points';
import { seasonsQuery, useGetV4Seasons } from '@/data/seasons/useGetV4Seasons';
import {
  spinPriceQuery,
  spinRateQuery,
  spinStatisticQuery,
  spinStatusQuery,
  useGetPointPriceForSpin,
  useGetSpinRate,
  useGetSpinStatistic,
  useGetSpinStatus,
} from '@/data/spin';

/**
 * Fills in the argument of the price key, so that it can stand in the list below as a function
 * like PRICE.
 */
const PRICE = () => QUERY_KEYS.point.getPrice({ kind: 'spin' });

/** Everything that the page shows of the selected artist's spin. */
export function useSpinReads() {
  const artistId = useCurrentArtistId();
  // Takes the artist's id for all but the price query, which is the same whichever artist is
  // selected.
  useReadTogether(
    spinStatusQuery(artistId),
    spinRateQuery(artistId),
    spinStatisticQuery(artistId),
    spinPriceQuery,
    artistQuery(pointQuery, artistId),
    artistQuery(seasonsQuery, artistId),
  );
  const { data: points } = useGetPoint();
  const { seasons } = useGetV4Seasons();
  const { isPointUIVisible } = usePointUIVisibility();
  const status = useGetSpinStatus(artistId);
  const rate = useGetSpinRate(artistId);
  const price = useGetPointPriceForSpin();
  const { data: statistic } = useGetSpinStatistic(artistId);

  // What was read before stays on the page when it can't be refreshed.
  for (const { isLoadingError, error } of [status, rate]) if (isLoadingError) throw error;

  // Renamed to season because seasons already holds the list read above.
  const { spin, point, seasons: season } = QUERY_KEYS;
  const { isRefreshing, handleRefresh } = useRefreshControl({
    refetchFunctions: [
      () =>
        invalidateArtistQueries({
          queryKeys: [spin.tickets, spin.statistic, spin.rate, point.get, PRICE, season.listV4],
          refetchType: 'all',
        }),
    ],
  });

  // A price of 0 is a real answer and ends the first loading, hence the comparison with undefined.
  // Until then the cost reads 0 and the rate is an empty list, so callers should look at
  // isFirstLoading before trusting either.
  return {
    artistId,
    isFirstLoading: !status.data || !rate.data || price.data === undefined,
    spinStatus: status.data,
    refetchSpinStatus: status.refetch,
    spinRate: rate.data ?? [],
    spinStatistic: statistic,
    spinPointCost: price.data ?? 0,
    userPoints: points,
    isPointUIVisible,
    seasons,
    isRefreshing,
    onRefresh: handleRefresh,
  };
}
