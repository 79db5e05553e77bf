import { useMutation } from '@tanstack/react-query';
import { getUser } from '@/domain/user';

/** Tells the server which artist the user is with. Nobody waits for it. */
export function usePostActivityLogs() {
  const { mutate: postActivityLogs } = useMutation({
    mutationFn: (log: { artistId: string }) =>
      getUser().userControllerUpdateUserArtistActivity(log),
    retry: 3,
  });
  return { postActivityLogs };
}
