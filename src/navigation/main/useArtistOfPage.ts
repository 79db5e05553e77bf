import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ArtistStore, SharedUIStore } from '@/stores';

/**
 * Keeps a page with the artist for whom it was opened, whatever the fan does there. A link to another page
 * may select another artist; when the fan comes back, this one's is selected again.
 */
export function useArtistOfPage(): void {
  const navigation = useNavigation();
  const [openedFor] = useState(() => ArtistStore.getState().selectedArtistName);

  useEffect(() => {
    let artistId = openedFor;
    const removals = [
      navigation.addListener('focus', () => {
        const { selectedArtistName, setSelectedArtistName } = ArtistStore.getState();
        // A link that is still on its way has selected the artist of the page that it opens.
        const isPassing = SharedUIStore.getState().deeplink !== '';
        if (!isPassing && selectedArtistName !== artistId) setSelectedArtistName(artistId);
      }),
      SharedUIStore.subscribe(({ deeplink }, before) => {
        const hasEnded = before.deeplink !== '' && deeplink === '';
        // It led to this very page, for the artist whom it named.
        if (hasEnded && navigation.isFocused())
          artistId = ArtistStore.getState().selectedArtistName;
      }),
    ];
    return () => removals.forEach((remove) => remove());
  }, [navigation, openedFor]);
}
