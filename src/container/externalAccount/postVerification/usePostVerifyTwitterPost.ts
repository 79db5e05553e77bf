import { useMutation } from '@tanstack/react-query';
import { useCurrentArtistId } from '@/data';
import { getIntegration } from '../getIntegration';

/** Lets the server judge a post about the selected artist. */
export function usePostVerifyTwitterPost() {
  const artistId = useCurrentArtistId();
  const { mutateAsync: postVerifyTwitterPost } = useMutation({
    mutationFn: async (url: string) =>
      (await getIntegration().integrationControllerTwitterVerifyPost({ url, artistId })).data,
  });
  return { postVerifyTwitterPost };
}
