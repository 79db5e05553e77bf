import { QUERY_KEYS, useArtistSuspenseQuery } from '@/data';
import { getGrid, unitGridToGridSpec, type UnitGridDto } from '@/domain/grids';

const toSpec = ({ grid }: { grid: UnitGridDto }) => unitGridToGridSpec(grid);

interface UnitGridParams {
  editionId: number | string;
}

/** For `artistQuery`, where a page reads it together with others. */
export const unitGridQuery = (params: UnitGridParams) => ({
  queryKey: QUERY_KEYS.grids.unitGridList,
  queryFnController: getGrid().gridControllerGetEditionUnitGrid,
  params,
  select: toSpec,
});

/** The one grid of an edition for which cards of two members are combined. */
export function useGetUnitGrids(params: UnitGridParams) {
  const { data: grid } = useArtistSuspenseQuery(unitGridQuery(params));
  return { grid };
}
