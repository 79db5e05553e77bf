import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { ArtistStore, useArtistStore } from '@/stores';

/**
 * For what a late answer does: it goes on only while the caller's page is still the one in front. The
 * fan may have turned to another page since, which must not close or change under them.
 *
 * @example const ifStillHere = useIfStillHere();
 *          await send();
 *          ifStillHere(() => navigation.goBack());
 *
 * A page that leads on before the answer is there names the page that it opens.
 */
export function useIfStillHere(nextPage?: string) {
  const navigation = use(NavigationContext);
  const isOnNextPage = () =>
    nextPage !== undefined && navigation?.getState().routes.at(-1)?.name === nextPage;
  return (goOn: () => void): void => {
    if ((navigation?.isFocused() ?? true) || isOnNextPage()) goOn();
  };
}

/**
 * As `useIfStillHere`, for a page that stays when a link selects another artist, as the tabs do: what it shows
 * is another artist's by then.
 */
export function useIfSameArtist() {
  const ifStillHere = useIfStillHere();
  const artistId = useArtistStore(({ selectedArtistName }) => selectedArtistName);
  return (goOn: () => void): void => {
    if (ArtistStore.getState().getCurrentArtist() === artistId) ifStillHere(goOn);
  };
}
