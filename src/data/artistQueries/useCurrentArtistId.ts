import { createContext, use } from 'react';
import { useArtistStore } from '@/stores';

/** The id of the artist with whom a page stays, whomever a link to another page selects meanwhile. */
export const ArtistOfPage = createContext<string | undefined>(undefined);

/**
 * The artist of the page, or else the selected one. Without either it throws, and the screen shows its failure
 * view.
 */
export function useCurrentArtistId(): string {
  const ofPage = use(ArtistOfPage);
  const selected = useArtistStore((state) => state.currentArtistInfo?.id);
  const artistId = ofPage || selected;
  if (!artistId) throw new Error('currentArtistInfo is not found');
  return artistId;
}
