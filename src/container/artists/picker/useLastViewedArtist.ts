import { useMutation } from '@tanstack/react-query';
import { artistsApi } from '../artistsApi';

/** Has the app open with this artist on the user's next sign-in. */
export const useLastViewedArtist = () =>
  useMutation({ mutationFn: artistsApi.postLastViewedArtist });
