import { queryOptions, useQuery } from '@tanstack/react-query';
import { getSpin } from '@/domain/spin';
import { QUERY_KEYS } from '../constants/queryKeys';

export const spinPriceQuery = queryOptions({
  queryKey: QUERY_KEYS.point.getPrice({ kind: 'spin' }),
  queryFn: async () => (await getSpin().spinControllerGetSpinPrice()).data.price || 0,
});

/** What a spin without a ticket costs, in points; 0 when there is none to buy. */
export const useGetPointPriceForSpin = () =>
  useQuery({
    ...spinPriceQuery,
    // A failed refresh changes nothing about the price that is known.
    throwOnError: (_, { state }) => state.data === undefined,
  });
