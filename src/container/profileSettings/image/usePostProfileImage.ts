import { useMutation } from '@tanstack/react-query';
import { getCachedMe, getQueryClient, QUERY_KEYS } from '@/data';
import { getUser, type FormFile } from '@/domain/user';

interface ProfileImage {
  image: FormFile;
  artistId: string;
}

/** Gives the signed-in user another picture, which the fans of one artist see. */
export function usePostProfileImage() {
  const { mutateAsync: postProfileImage } = useMutation({
    mutationFn: async ({ image, artistId }: ProfileImage) => {
      await getUser().userControllerUpdateUserProfile({ image }, { artistId });
    },
    onSuccess: (_, { artistId }) => {
      const userId = getCachedMe()?.id ?? 0;
      const { activity, users } = QUERY_KEYS;
      for (const queryKey of [activity.userProfile({ artistId, userId }), users.me()]) {
        void getQueryClient().invalidateQueries({ queryKey });
      }
    },
  });
  return { postProfileImage };
}
