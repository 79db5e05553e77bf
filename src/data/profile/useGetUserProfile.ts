import { getUser } from '@/domain/user';
import { useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';
import { freshness, type ProfileParams, type ProfileRead } from './profileRead';

export const userProfileQuery = ({ userId, refetchOnMount }: ProfileRead) => ({
  queryKey: QUERY_KEYS.activity.userProfile,
  queryFnController: ({ userId, artistId }: ProfileParams) =>
    getUser().userControllerGetUser(userId, { artistId }),
  params: { userId },
  ...freshness(refetchOnMount),
});

/** Who a user is to the fans of the selected artist. */
export function useGetUserProfile(profile: ProfileRead) {
  const { data, refetch } = useArtistSuspenseQuery(userProfileQuery(profile));
  return { userProfileData: data, refetchUserProfile: refetch };
}
