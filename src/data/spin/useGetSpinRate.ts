import { useQuery } from '@tanstack/react-query';
import { spinApi, spinRateAdapter } from '@/domain/spin';
import { QUERY_KEYS } from '../constants/queryKeys';

/** The chances of each season's cards. */
export const useGetSpinRate = (artistId: string) =>
  useQuery({
    queryKey: QUERY_KEYS.spin.rate({ artistId }),
    queryFn: async () => spinRateAdapter((await spinApi.getSpinRate(artistId)).data),
    enabled: artistId !== '',
  });
