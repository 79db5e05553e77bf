import { useQuery } from '@tanstack/react-query';
import { getHttpClient } from '@/core/api';
import type { SpinTicketStatus } from '@/domain/spin';
import { QUERY_KEYS } from '../constants/queryKeys';

/** The user's tickets for an artist's card spin. They come and go by time, so every visit asks anew. */
export const useGetSpinStatus = (artistId: string) =>
  useQuery({
    queryKey: QUERY_KEYS.spin.tickets({ artistId }),
    queryFn: async () => {
      const path = `/bff/v3/spin/tickets/${encodeURIComponent(artistId)}`;
      return (await getHttpClient().get<SpinTicketStatus>(path)).data;
    },
    enabled: artistId !== '',
    staleTime: 0,
    refetchOnWindowFocus: true,
  });
