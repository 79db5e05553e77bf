import { queryOptions, useQuery } from '@tanstack/react-query';
import { spinApi } from '@/domain/spin';
import { QUERY_KEYS } from '../constants/queryKeys';

export const spinStatisticQuery = (artistId: string) =>
  queryOptions({
    queryKey: QUERY_KEYS.spin.statistic({ artistId }),
    queryFn: async () => (await spinApi.getSpinStatistic(artistId)).data.items ?? [],
    enabled: artistId !== '',
  });

/** How many cards of each class people have received today. */
export const useGetSpinStatistic = (artistId: string) => useQuery(spinStatisticQuery(artistId));
