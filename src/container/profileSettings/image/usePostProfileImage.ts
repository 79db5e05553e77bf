/*
 * Uploads a picture for the current artist, then marks as outdated the two cached queries that
 * show it: the user's profile with that artist and the user's own data.
 */
import { useMutation } from '@tanstack/react-query';
import { getCachedMe, getQueryClient, QUERY_KEYS, useCurrentArtistId } from '@/data';
import { getUser, type FormFile } from '@/domain/user';

/** Gives the signed-in user another picture, for the artist of the page. */
export function usePostProfileImage() {
  const artistId = useCurrentArtistId();
  const { mutateAsync: postProfileImage } = useMutation({
    mutationFn: async (image: FormFile) => {
      await getUser().userControllerUpdateUserProfile({ image }, { artistId });
    },
    onSuccess: () => {
      // With no user in the cache the id falls back to 0; the user's own data is invalidated all
      // the same.
      const userId = getCachedMe()?.id ?? 0;
      const { activity, users } = QUERY_KEYS;
      for (const queryKey of [activity.userProfile({ artistId, userId }), users.me()]) {
        // Not awaited, so whoever awaits postProfileImage doesn't wait for the refetching too.
        void getQueryClient().invalidateQueries({ queryKey });
      }
    },
  });
  return { postProfileImage };
}
