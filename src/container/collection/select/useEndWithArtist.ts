import { useState } from 'react';
import { useCurrentArtistId } from '@/data';

/**
 * Ends a choice among one artist's cards once a link has brought another artist: the fan no longer sees
 * what they have chosen.
 */
export function useEndWithArtist(endChoice: () => void): void {
  const artistId = useCurrentArtistId();
  const [lastArtistId, setLastArtistId] = useState(artistId);
  if (artistId === lastArtistId) return;
  setLastArtistId(artistId);
  endChoice();
}
