import { getUserStatsDaily } from '@/domain/activity';
import { useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';
import { freshness, type ProfileParams, type ProfileRead } from './profileRead';

/** What a user has done so far, in numbers. */
export function useGetUserStatsDaily({ userId, refetchOnMount }: ProfileRead) {
  const { data, refetch } = useArtistSuspenseQuery({
    queryKey: QUERY_KEYS.activity.userStatsDaily,
    queryFnController: (params: ProfileParams) =>
      getUserStatsDaily().userStatsDailyControllerGetUserStatsDaily(params),
    params: { userId },
    ...freshness(refetchOnMount),
  });
  return { userStatsDaily: data, refetchUserStatsDaily: refetch };
}
