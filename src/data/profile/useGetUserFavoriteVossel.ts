import { getVossel, type FavoritedVosselsRes } from '@/domain/cards';
import { useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';
import { freshness, type ProfileParams, type ProfileRead } from './profileRead';

/** The cards that a user has pinned. */
export function useGetUserFavoriteVossel({ userId, refetchOnMount }: ProfileRead) {
  const { data, refetch } = useArtistSuspenseQuery({
    queryKey: QUERY_KEYS.activity.userFavoriteVossel,
    queryFnController: (params: ProfileParams) =>
      getVossel().vosselControllerGetFavoritedVosselSummaries(params),
    params: { userId },
    select: ({ collections }: FavoritedVosselsRes) => collections ?? [],
    ...freshness(refetchOnMount),
  });
  return { userFavoriteVossel: data, refetchUserFavoriteVossel: refetch };
}
