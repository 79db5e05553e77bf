import { useMutation } from '@tanstack/react-query';
import { getUser } from '@/domain/user';
import { useCurrentArtistId } from '../artistQueries';

/** Gives the signed-in user the default picture again, for the selected artist. */
export function useDeleteProfileImage() {
  const artistId = useCurrentArtistId();
  const { mutateAsync } = useMutation({
    mutationFn: async () => {
      await getUser().userControllerDeleteUserProfile({ artistId });
    },
  });
  return { deleteProfileImage: () => mutateAsync() };
}
