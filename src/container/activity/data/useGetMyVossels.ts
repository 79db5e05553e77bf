/*
 * Reads the counts of somebody's cards for one grouping. It suspends while they load, so its
 * caller needs a Suspense boundary above it.
 */
import { ActivityControllerCountMyVosselsByArtistKind as groupings } from '@/constants/serverEnumerations';
import { QUERY_KEYS, useArtistSuspenseQuery } from '@/data';
import { freshness } from '@/data/profile/profileRead';
import { getActivity, type MyVosselsCountParams } from '@/domain/activity';

/** How somebody's cards divide into groups. Without a user id they are the signed-in user's. */
export function useGetMyVossels(
  kind: groupings = groupings.member,
  userId?: number,
  refetchOnMount = false,
) {
  // Both `kind` and `userId` go into the params, so another grouping or another user is another
  // request.
  const { data, refetch } = useArtistSuspenseQuery({
    queryKey: QUERY_KEYS.activity.myVossels,
    queryFnController: (params: MyVosselsCountParams, headers: Record<string, string>) =>
      getActivity().activityControllerCountMyVosselsByArtist(params, headers),
    params: { kind, userId },
    ...freshness(refetchOnMount),
  });
  return { myVossels: data, refetchMyVossels: refetch };
}
