import { useArtistStore } from '@/stores';

/** The selected artist. Without one it throws, and the screen shows its failure view. */
export function useCurrentArtistId(): string {
  const artist = useArtistStore((state) => state.currentArtistInfo);
  if (!artist) throw new Error('currentArtistInfo is not found');
  return artist.id;
}
