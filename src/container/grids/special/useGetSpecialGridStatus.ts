import { useMutation } from '@tanstack/react-query';
import { getGrid, type GridStatus } from '@/domain/grids';

export interface AskedGrid {
  artistMemberId: number;
  gridId: number;
  editionId: number | string;
}

interface SpecialGridStatusOptions {
  /** `asked` tells whose grid this is: the fan may have turned to another member since. */
  onSuccess?: (status: GridStatus, asked: AskedGrid) => void;
}

/** How far the user is with a member's grid. Each call asks the server. */
export function useGetSpecialGridStatus({ onSuccess }: SpecialGridStatusOptions = {}) {
  const { mutateAsync: fetchGridStatus, isPending: isGridStatusLoading } = useMutation({
    mutationFn: async ({ gridId, artistMemberId, editionId }: AskedGrid) => {
      if (!gridId || !artistMemberId || !editionId) throw new Error('Invalid parameters');
      const params = { artistMemberId, editionId };
      return (await getGrid().gridControllerGetGridStatus(gridId, params)).data;
    },
    onSuccess,
  });
  return { fetchGridStatus, isGridStatusLoading };
}
