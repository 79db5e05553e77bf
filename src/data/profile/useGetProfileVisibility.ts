import { getUser, userProfileVisibilityAdapter } from '@/domain/user';
import { useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';
import { freshness, type ProfileParams, type ProfileRead } from './profileRead';

export const profileVisibilityQuery = ({ userId, refetchOnMount }: ProfileRead) => ({
  queryKey: QUERY_KEYS.activity.userProfileVisibility,
  queryFnController: ({ userId, artistId }: ProfileParams) =>
    getUser().userControllerGetProfileVisibility(userId, { artistId }),
  params: { userId },
  select: userProfileVisibilityAdapter,
  ...freshness(refetchOnMount),
});

/** What a user shows to others of their profile. */
export function useGetProfileVisibility(profile: ProfileRead) {
  const { data, refetch } = useArtistSuspenseQuery(profileVisibilityQuery(profile));
  return { userProfileVisibility: data, refetchUserProfileVisibility: refetch };
}
