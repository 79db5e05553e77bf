/*
 * Reads the result of one grid status through a suspending query and hands it on in the app's own
 * shape. The cache keeps the server's answer as it came, and toResult changes it on the way out.
 */
import { useSuspenseQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/data';
import {
  collectionForGridDtoToCollection,
  getGrid,
  type GridStatusResultDto,
} from '@/domain/grids';

/**
 * Stands outside the hook so that it stays the same function between renders, and React Query need
 * not run it again on unchanged data.
 */
const toResult = (result: GridStatusResultDto) => ({
  rewardCollection: collectionForGridDtoToCollection(result.rewardCollection),
  usedCollections: result.usedCollections.map(collectionForGridDtoToCollection),
  /** The user's place among all who completed the grid. */
  completedCount: result.score,
  gridTitle: result.gridTitle,
  gridColor: result.gridColor,
  completedAt: new Date(result.completedAt),
});

export type GridStatusResult = ReturnType<typeof toResult>;

/** What came of a grid that the user has completed. */
export function useGetGridStatusResult({ gridStatusId }: { gridStatusId: number | string }) {
  const { data } = useSuspenseQuery({
    queryKey: QUERY_KEYS.grids.statusResult({ gridStatusId }),
    queryFn: async () => (await getGrid().gridControllerGetGridStatusResult(gridStatusId)).data,
    select: toResult,
  });
  return data;
}
