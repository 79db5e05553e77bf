import { useMutation } from '@tanstack/react-query';
import { getQueryClient, QUERY_KEYS } from '@/data';
import { getUser, userProfileVisibilityAdapter, type UserProfileVisibility } from '@/domain/user';

interface ProfileOwner {
  userId: number;
  artistId: string;
}

/** Decides what the fans of an artist see of the signed-in user. */
export function usePatchUserProfileVisibility({ userId, artistId }: ProfileOwner) {
  const { mutateAsync: updateUserProfileVisibility } = useMutation({
    mutationFn: async ({ nextPrivacyOptions }: { nextPrivacyOptions: UserProfileVisibility }) => {
      const body = { artistId, ...nextPrivacyOptions };
      return userProfileVisibilityAdapter(
        (await getUser().userControllerUpdateProfileVisibility(body)).data,
      );
    },
    onSuccess: () => {
      // Also where nothing shows it right now: the profile's marks must be right at once.
      void getQueryClient().invalidateQueries({
        queryKey: QUERY_KEYS.activity.userProfileVisibility({ artistId, userId }),
        refetchType: 'all',
      });
    },
  });
  return { updateUserProfileVisibility };
}
