import { useMutation } from '@tanstack/react-query';
import { artistsApi } from '../artistsApi';

export function usePostArtistFollow() {
  const { mutateAsync: follow } = useMutation({ mutationFn: artistsApi.follow });
  return { follow };
}

export function usePostArtistUnfollow() {
  const { mutateAsync: unfollow } = useMutation({ mutationFn: artistsApi.unfollow });
  return { unfollow };
}

export function usePostWelcomeVossel() {
  const { mutateAsync: postWelcomeVossel } = useMutation({
    mutationFn: artistsApi.receiveWelcomeVossels,
  });
  return { postWelcomeVossel };
}

export function useGetSubscriptionByArtist() {
  const { mutateAsync: getSubscriptionStatus } = useMutation({
    mutationFn: artistsApi.getMembershipStatus,
  });
  return { getSubscriptionStatus };
}
