import type { GridControllerGetEditionSpecialGridsSortBy } from '@/constants/serverEnumerations';
import { QUERY_KEYS, useArtistSuspenseQuery } from '@/data';
import { getEditionSpecialGridsResToGridSpec, getGrid } from '@/domain/grids';

interface SpecialGridsParams {
  editionId: number | string;
  sortBy: GridControllerGetEditionSpecialGridsSortBy;
}

/** An edition's grids, one for each member. */
export function useGetSpecialGrids(params: SpecialGridsParams) {
  const { data, isLoading, isRefetching } = useArtistSuspenseQuery({
    queryKey: QUERY_KEYS.grids.specialGridList,
    queryFnController: getGrid().gridControllerGetEditionSpecialGrids,
    params,
    select: getEditionSpecialGridsResToGridSpec,
  });
  return { grids: data, isLoading, isRefetching };
}
