import type { GridControllerGetEditionSpecialGridsSortBy } from '@/constants/serverEnumerations';
import { QUERY_KEYS, useArtistSuspenseQuery } from '@/data';
import { getEditionSpecialGridsResToGridSpec, getGrid } from '@/domain/grids';

interface SpecialGridsParams {
  editionId: number | string;
  sortBy: GridControllerGetEditionSpecialGridsSortBy;
}

/** For `artistQuery`, where a page reads it together with others. */
export const specialGridsQuery = (params: SpecialGridsParams) => ({
  queryKey: QUERY_KEYS.grids.specialGridList,
  queryFnController: getGrid().gridControllerGetEditionSpecialGrids,
  params,
  select: getEditionSpecialGridsResToGridSpec,
});

/** An edition's grids, one for each member. */
export function useGetSpecialGrids(params: SpecialGridsParams) {
  const { data, isLoading, isRefetching } = useArtistSuspenseQuery(specialGridsQuery(params));
  return { grids: data, isLoading, isRefetching };
}
