import { useQuery } from '@tanstack/react-query';
import { badgeApi } from '@/domain/badges';
import { QUERY_KEYS } from '../constants/queryKeys';

/** One badge of the signed-in user. The boundary around catches a first failure. */
export const useGetBadgeDetailByBadgeId = (badgeId: number | string) =>
  useQuery({
    queryKey: QUERY_KEYS.badge.detail({ badgeId }),
    queryFn: async () => (await badgeApi.getBadgeDetailByBadgeId(badgeId)).data,
    throwOnError: (_, { state }) => state.data === undefined,
  });
