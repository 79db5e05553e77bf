import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useCurrentArtistId } from '@/data';
import { ArtistStore } from '@/stores';

/** A page above this one may select another artist. Whoever comes back is with this one's again. */
export function useKeepArtist(): void {
  const navigation = useNavigation();
  const current = useCurrentArtistId();
  const [artistId] = useState(current);
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        const { getCurrentArtist, setSelectedArtistName } = ArtistStore.getState();
        if (getCurrentArtist() !== artistId) setSelectedArtistName(artistId);
      }),
    [navigation, artistId],
  );
}
