/*
 * Builds the chat identity from the fan's own record and the artist now chosen in the store.
 */
import { useSuspenseGetMe } from '@/data';
import { useArtistStore } from '@/stores';

/** How the fan appears in the chat. */
export function useServiceUser() {
  const { meData } = useSuspenseGetMe();
  const artistId = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.id);
  // Without a matching profile the picture is an empty string.
  const profile = meData.profile.find((one) => one.artistName === artistId);
  return { id: `user_${meData.id}`, profileImage: profile?.image.thumbnail ?? '' };
}
