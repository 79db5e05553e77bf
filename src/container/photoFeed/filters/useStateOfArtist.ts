import { useState } from 'react';
import { useCurrentArtistId } from '@/data';

/**
 * State that begins anew with each artist. It does so while the new artist's page is first drawn: an effect
 * would come too late for what that page asks the server.
 */
export function useStateOfArtist<Value>(initial: Value) {
  const artistId = useCurrentArtistId();
  const [kept, setKept] = useState({ artistId, value: initial });
  const isOfArtist = kept.artistId === artistId;
  if (!isOfArtist) setKept({ artistId, value: initial });
  return [
    isOfArtist ? kept.value : initial,
    (value: Value) => setKept({ artistId, value }),
  ] as const;
}
