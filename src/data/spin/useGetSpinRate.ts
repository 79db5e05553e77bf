import { queryOptions, useQuery } from '@tanstack/react-query';
import { spinApi, spinRateAdapter } from '@/domain/spin';
import { QUERY_KEYS } from '../constants/queryKeys';

export const spinRateQuery = (artistId: string) =>
  queryOptions({
    queryKey: QUERY_KEYS.spin.rate({ artistId }),
    queryFn: async () => spinRateAdapter((await spinApi.getSpinRate(artistId)).data),
    enabled: artistId !== '',
  });

/** The chances of each season's cards. */
export const useGetSpinRate = (artistId: string) => useQuery(spinRateQuery(artistId));
