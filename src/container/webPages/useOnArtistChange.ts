import { useEffect, useEffectEvent } from 'react';
import { ArtistStore } from '@/stores';

/** For a page that shows the artist whom it has asked for: another one has been selected since. */
export function useOnArtistChange(onChange: () => void): void {
  const change = useEffectEvent(onChange);
  useEffect(
    () =>
      ArtistStore.subscribe(({ selectedArtistName }, before) => {
        if (selectedArtistName && selectedArtistName !== before.selectedArtistName) change();
      }),
    [],
  );
}
