import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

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
