import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { getCachedMe } from '@/data';
import { ArtistStore, SharedUIStore } from '@/stores';

const hasLeft = (artistId: string) =>
  getCachedMe()?.followingArtists.every(({ name }) => name !== artistId) ?? false;

const selected = () => ArtistStore.getState().selectedArtistName;

/**
 * The artist of a page: the one for whom it was opened, whatever the fan does there. A link to another page
 * may select another artist; when the fan comes back, this one's is selected again, unless
 * the fan has left them.
 */
export function useArtistOfPage(): string {
  const navigation = useNavigation();
  const [artistId, setArtistId] = useState(selected);

  /** A link that is still on its way has selected the artist of the page that it opens. */
  const isInFront = () => navigation.isFocused() && SharedUIStore.getState().deeplink === '';
  const agree = useEffectEvent((hasLinkEnded = false) => {
    if (!isInFront() || selected() === artistId) return;
    // A link that ends here led to this very page, for the artist whom it named.
    if (hasLinkEnded || hasLeft(artistId)) setArtistId(selected());
    else ArtistStore.getState().setSelectedArtistName(artistId);
  });

  // Before the page's own effects: what it does on the fan's return is for the selected artist.
  useLayoutEffect(() => {
    // A link selects its artist first and then says where it leads, or that it opens no page of the app.
    const afterLink = (action: () => void) => void Promise.resolve().then(action);

    const removals = [
      navigation.addListener('focus', () => agree()),
      ArtistStore.subscribe(() => afterLink(() => agree())),
      SharedUIStore.subscribe(({ deeplink }, before) => {
        const hasEnded = before.deeplink !== '' && deeplink === '';
        if (hasEnded) afterLink(() => agree(true));
      }),
    ];
    return () => removals.forEach((remove) => remove());
  }, [navigation]);

  return artistId;
}
