import { useMutation } from '@tanstack/react-query';
import { getUser } from '@/domain/user';
import { useCurrentArtistId } from '../artistQueries';

/** Writes the signed-in user's bio for the selected artist. An empty one takes it away. */
export function usePostStatusMessage() {
  const artistId = useCurrentArtistId();
  const { mutateAsync: updateStatusMessage } = useMutation({
    mutationFn: async ({ statusMessage }: { statusMessage: string }) => {
      await getUser().userControllerUpsertStatusMessage({ artistId, statusMessage });
    },
  });
  return { updateStatusMessage };
}
