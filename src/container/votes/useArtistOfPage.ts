import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { ArtistStore } from '@/stores';

/**
 * For pages about one artist's vote, which takes that artist's tokens only: a link may choose another
 * artist while the page lies below, so the page brings its own back when the fan returns.
 */
export function useArtistOfPage(): void {
  const [artistId] = useState(() => ArtistStore.getState().selectedArtistName);
  useFocusEffect(() => {
    const { selectedArtistName, setSelectedArtistName } = ArtistStore.getState();
    if (selectedArtistName !== artistId) setSelectedArtistName(artistId);
  });
}
