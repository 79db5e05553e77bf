import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

/**
 * For a late answer that the fan has to see: it waits until the caller's page is in front, at once or when
 * they come back to it. Should the page be left for good, it waits for ever.
 *
 * @example const untilHere = useUntilHere();
 *          await send();
 *          await untilHere();
 *          navigation.navigate('TransactionResultScreen', …);
 */
export function useUntilHere() {
  const navigation = use(NavigationContext);
  return () =>
    new Promise<void>((resolve) => {
      if (navigation?.isFocused() ?? true) return resolve();
      const stop = navigation!.addListener('focus', () => {
        stop();
        resolve();
      });
    });
}
