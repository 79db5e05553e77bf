import { createContext, use } from 'react';
import { useArtistStore } from '@/stores';

/** The id of the artist with whom a page stays, whomever a link to another page selects meanwhile. */
export const ArtistOfPage = createContext<string | undefined>(undefined);

/** The artist of the page, or else the selected one, if any. */
export function useArtistIdIfAny(): string | undefined {
  const ofPage = use(ArtistOfPage);
  const selected = useArtistStore((state) => state.currentArtistInfo?.id);
  return ofPage || selected;
}

/** The same where there has to be one. Without it, it throws, and the screen shows its failure view. */
export function useCurrentArtistId(): string {
  const artistId = useArtistIdIfAny();
  if (!artistId) throw new Error('currentArtistInfo is not found');
  return artistId;
}
