import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

/**
 * For what a late answer does: it goes on only while the caller's page is still the one in front. The
 * fan may have turned to another page since, which must not close or change under them.
 *
 * @example const ifStillHere = useIfStillHere();
 *          await send();
 *          ifStillHere(() => navigation.goBack());
 */
export function useIfStillHere() {
  const navigation = use(NavigationContext);
  return (goOn: () => void): void => {
    if (navigation?.isFocused() ?? true) goOn();
  };
}
