import { useMutation } from '@tanstack/react-query';
import { ENCRYPTED_HEADERS, getHttpClient } from '@/core/api';
import { getArtist } from '@/domain/artist';
import { subscriptionApi } from '@/domain/memberships';
import type { WelcomeVosselRes } from './welcome/vosselWelcomeDtoToCollection';

export function usePostArtistFollow() {
  const { mutateAsync: follow } = useMutation({
    mutationFn: ({ artistId }: { artistId: string }) =>
      getArtist().artistControllerFollowArtist(artistId),
  });
  return { follow };
}

export function usePostArtistUnfollow() {
  const { mutateAsync: unfollow } = useMutation({
    mutationFn: ({ artistId }: { artistId: string }) =>
      getArtist().artistControllerUnfollowArtist(artistId),
  });
  return { unfollow };
}

export function usePostWelcomeVossel() {
  const { mutateAsync: postWelcomeVossel } = useMutation({
    mutationFn: async () =>
      (await getHttpClient().post<WelcomeVosselRes>('/bff/v3/vossel/welcome')).data,
  });
  return { postWelcomeVossel };
}

export function useGetSubscriptionByArtist() {
  const { mutateAsync: getSubscriptionStatus } = useMutation({
    mutationFn: async (artistId: string) =>
      (await subscriptionApi.getSubscription(artistId)).data.status,
  });
  return { getSubscriptionStatus };
}

/** Has the app open with this artist on the user's next sign-in. */
export const useLastViewedArtist = () =>
  useMutation({
    mutationFn: (artistId: string) => {
      const options = { headers: ENCRYPTED_HEADERS };
      return getHttpClient().post('/bff/v3/users/last-viewed-artist', { artistId }, options);
    },
  });
