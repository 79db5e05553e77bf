import { useEffect, useState } from 'react';
import { useCurrentArtistId } from '@/data';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { ArtistStore } from '@/stores';

/** A page above this one may select another artist. Whoever comes back is with this one's again. */
export function useKeepArtist(): void {
  const current = useCurrentArtistId();
  const [artistId] = useState(current);
  const isInFront = useIsInFront();
  useEffect(() => {
    const { getCurrentArtist, setSelectedArtistName } = ArtistStore.getState();
    if (isInFront && getCurrentArtist() !== artistId) setSelectedArtistName(artistId);
  }, [isInFront, artistId]);
}
