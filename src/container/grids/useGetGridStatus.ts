import { QUERY_KEYS, useArtistSuspenseQuery } from '@/data';
import { getGrid } from '@/domain/grids';

/** For `artistQuery`, where a page reads it together with others. */
export const gridStatusQuery = {
  queryKey: QUERY_KEYS.grids.status,
  queryFnController: getGrid().gridControllerGetGridStatusByUser,
  // Every visit counts anew.
  staleTime: 1000,
};

/** How many grids of the selected artist the user has completed. */
export function useGetGridStatus() {
  const { data } = useArtistSuspenseQuery(gridStatusQuery);
  return { totalCompletedGridCount: data.totalCompletedGrids };
}
