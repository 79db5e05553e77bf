import { useGetArtistList, useGetMe } from '@/data';
import { useArtistStore } from '@/stores';

/** All artists, and the names of those whom the user follows, in the order of following. */
export function useFollowedArtists() {
  const artists = useGetArtistList();
  const { meData, refetch: refetchMe } = useGetMe();
  const selectedArtistName = useArtistStore((store) => store.selectedArtistName);
  const artistFollowStatus = meData?.followingArtists.map(({ name }) => name) ?? [];
  return { ...artists, artistFollowStatus, selectedArtistName, refetchMe };
}
