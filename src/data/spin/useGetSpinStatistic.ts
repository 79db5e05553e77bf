import { queryOptions, useQuery } from '@tanstack/react-query';
import { spinApi } from '@/domain/spin';
import { mapWhole, withParts } from '@/domain/wholeRecords';
import { QUERY_KEYS } from '../constants/queryKeys';

export const spinStatisticQuery = (artistId: string) =>
  queryOptions({
    queryKey: QUERY_KEYS.spin.statistic({ artistId }),
    queryFn: async () => {
      const { items } = (await spinApi.getSpinStatistic(artistId)).data;
      return mapWhole(items, (item) => withParts(item, 'count'));
    },
    enabled: artistId !== '',
  });

/** How many cards of each class people have received today. */
export const useGetSpinStatistic = (artistId: string) => useQuery(spinStatisticQuery(artistId));
