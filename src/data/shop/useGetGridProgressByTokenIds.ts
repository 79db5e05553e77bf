import { useMutation } from '@tanstack/react-query';
import type { GridControllerGetGridProgressByTokenIdsSortBy } from '@/constants/serverEnumerations';
import { getGrid } from '@/domain/grids';

interface ProgressRequest {
  tokenIds: number[];
  sortBy: GridControllerGetGridProgressByTokenIdsSortBy;
}

/** Asks which grids these cards advance. */
export function useGetGridProgressByTokenIds() {
  const { mutateAsync: getGridProgressByTokenIds } = useMutation({
    mutationFn: async (request: ProgressRequest) =>
      (await getGrid().gridControllerGetGridProgressByTokenIds(request)).data,
  });
  return { getGridProgressByTokenIds };
}
