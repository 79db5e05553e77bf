import type { InvalidateOptions } from '@tanstack/react-query';
import { QUERY_KEYS } from '../constants/queryKeys';
import { getQueryClient } from '../queryClient';

/** Reads an artist's tickets again, wherever they show. */
export const refreshSpinTickets = (artistId: string, options?: InvalidateOptions): Promise<void> =>
  getQueryClient().invalidateQueries(
    { queryKey: QUERY_KEYS.spin.tickets({ artistId }), refetchType: 'all' },
    options,
  );
