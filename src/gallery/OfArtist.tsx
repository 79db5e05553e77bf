import { useEffect, type ReactNode } from 'react';
import { useGetArtistList } from '@/data';
import { useArtistStore } from '@/stores';

/** For what needs an artist to be selected, as on the app's own pages. */
export function OfArtist({ id, children }: { id: string; children: ReactNode }) {
  const { artistList } = useGetArtistList();
  const { currentArtistInfo, setSelectedArtistName } = useArtistStore();
  useEffect(() => {
    if (artistList) setSelectedArtistName(id);
  }, [artistList, id, setSelectedArtistName]);
  return currentArtistInfo?.id === id && children;
}
