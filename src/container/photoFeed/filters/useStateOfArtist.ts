import { useState } from 'react';
import { useCurrentArtistId } from '@/data';

/**
 * State that begins anew with each artist. It does so while the new artist's page is first drawn: an effect
 * would come too late for what that page asks the server. Each beginning is a value of its own, which effects
 * tell from the last one.
 */
export function useStateOfArtist<Value>(begin: () => Value) {
  const artistId = useCurrentArtistId();
  const [last, setKept] = useState(() => ({ artistId, value: begin() }));
  let kept = last;
  if (kept.artistId !== artistId) {
    kept = { artistId, value: begin() };
    setKept(kept);
  }
  return [kept.value, (value: Value) => setKept({ artistId, value })] as const;
}
