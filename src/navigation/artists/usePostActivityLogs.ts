import { useMutation } from '@tanstack/react-query';
import { getCachedMe } from '@/data';
import { getUser } from '@/domain/user';

const RETRIES = 3;

/** Tells the server which artist the user is with. Nobody waits for it. */
export function usePostActivityLogs() {
  const { mutate: postActivityLogs } = useMutation({
    mutationFn: (log: { artistId: string }) =>
      getUser().userControllerUpdateUserArtistActivity(log),
    // After a sign-out it would count for whoever signs in next.
    retry: (failures) => failures < RETRIES && getCachedMe() !== null,
  });
  return { postActivityLogs };
}
