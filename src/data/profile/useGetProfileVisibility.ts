import { useState } from 'react';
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
  const { data, refetch, isFetching, isFetchedAfterMount } = useArtistSuspenseQuery(
    profileVisibilityQuery(profile),
  );
  // From then on the page follows each new answer.
  const [isUpToDate, setIsUpToDate] = useState(false);
  if (!isUpToDate && (isFetchedAfterMount || !isFetching)) setIsUpToDate(true);
  return {
    userProfileVisibility: data,
    refetchUserProfileVisibility: refetch,
    /** The page begins with what was shown at the last visit, and is just asking again. */
    isOutdated: !isUpToDate,
  };
}
