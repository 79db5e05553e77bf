import { getPoint, totalOf } from '@/domain/points';
import { useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';

/** For `artistQuery`, where a page reads it together with others. */
export const pointQuery = {
  queryKey: QUERY_KEYS.point.get,
  queryFnController: (params: { artistId: string }) => getPoint().pointControllerGetPoint(params),
  select: totalOf,
};

/** The user's points of the selected artist, as one total. */
export const useGetPoint = () => useArtistSuspenseQuery(pointQuery);
