import { queryOptions, useQuery } from '@tanstack/react-query';
import { spinApi } from '@/domain/spin';
import { QUERY_KEYS } from '../constants/queryKeys';

/** For `useReadTogether`, as are the queries of the other reads. */
export const spinStatusQuery = (artistId: string) =>
  queryOptions({
    queryKey: QUERY_KEYS.spin.tickets({ artistId }),
    queryFn: async () => (await spinApi.getSpinStatus(artistId)).data,
    enabled: artistId !== '',
    staleTime: 0,
    refetchOnWindowFocus: true,
  });

/** The user's tickets for an artist's card spin. They come and go by time, so every visit asks anew. */
export const useGetSpinStatus = (artistId: string) => useQuery(spinStatusQuery(artistId));
