import type { Vossel } from '@/domain/cards';
import { useArtistStore } from '@/stores';

/** Completes a card whose record names no artist: it is one of the selected artist's. */
export function useWithArtist() {
  const artist = useArtistStore((state) => state.currentArtistInfo);
  return (vossel: Vossel): Vossel =>
    artist && !vossel.artist?.category
      ? { ...vossel, artist: { name: artist.id, category: artist.category } }
      : vossel;
}
