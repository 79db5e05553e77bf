import { useQuery } from '@tanstack/react-query';
import { badgeApi, myBadgeFilterAdapter } from '@/domain/badges';
import { QUERY_KEYS } from '../constants/queryKeys';

/** What badges can be filtered by. The boundary around catches a first failure. */
export const useGetBadgeFilterList = () =>
  useQuery({
    queryKey: QUERY_KEYS.badge.filters(),
    queryFn: async () => ({ data: (await badgeApi.getBadgeFilterList()).data }),
    select: myBadgeFilterAdapter,
    throwOnError: (_, { state }) => state.data === undefined,
  });
