import { useMutation } from '@tanstack/react-query';
import { getBadge } from '@/domain/badges';
import { useArtistStore } from '@/stores';

/** Asks how many main badges the signed-in user has for the selected artist. */
export function useGetPinnedBadgeCount() {
  const artistId = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.id);
  const { mutateAsync } = useMutation({
    mutationFn: async () => {
      if (!artistId) throw new Error('artistId is required');
      return (await getBadge().badgeControllerGetPinnedBadgeCount({ artistId })).data.count;
    },
  });
  return { getPinnedBadgeCount: () => mutateAsync() };
}
