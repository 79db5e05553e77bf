import { useMutation } from '@tanstack/react-query';
import { shouldRetry } from '@/data';
import { getGrid, type GridStatus } from '@/domain/grids';

interface AskedGrid {
  artistMemberId: number;
  gridId: number;
  editionId: number | string;
}

interface SpecialGridStatusOptions {
  /** Hears of the latest call only, and no more once its page has gone. */
  onSuccess?: (status: GridStatus) => void;
}

/**
 * How far the user is with a member's grid. Each call asks the server. A failure also brings up the page's
 * failure view.
 */
export function useGetSpecialGridStatus({ onSuccess }: SpecialGridStatusOptions = {}) {
  const { mutateAsync, isPending: isGridStatusLoading } = useMutation({
    mutationFn: async ({ gridId, artistMemberId, editionId }: AskedGrid) => {
      if (!gridId || !artistMemberId || !editionId) throw new Error('Invalid parameters');
      const params = { artistMemberId, editionId };
      return (await getGrid().gridControllerGetGridStatus(gridId, params)).data;
    },
    retry: shouldRetry,
    throwOnError: true,
  });
  const fetchGridStatus = (asked: AskedGrid) => mutateAsync(asked, { onSuccess });
  return { fetchGridStatus, isGridStatusLoading };
}
