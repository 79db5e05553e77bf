import { QUERY_KEYS, useArtistSuspenseQuery } from '@/data';
import { getGrid, unitGridToGridSpec, type UnitGridDto } from '@/domain/grids';

const toSpec = ({ grid }: { grid: UnitGridDto }) => unitGridToGridSpec(grid);

/** The one grid of an edition for which cards of two members are combined. */
export function useGetUnitGrids({ editionId }: { editionId: number | string }) {
  const { data: grid } = useArtistSuspenseQuery({
    queryKey: QUERY_KEYS.grids.unitGridList,
    queryFnController: getGrid().gridControllerGetEditionUnitGrid,
    params: { editionId },
    select: toSpec,
  });
  return { grid };
}
