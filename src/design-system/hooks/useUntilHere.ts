import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';

/**
 * For a late answer that the fan has to see: it waits until the caller's page is in front, at once or when
 * they come back to it. Should the page be closed first, it waits for ever, and `otherwise` is called.
 *
 * @example const untilHere = useUntilHere();
 *          await send();
 *          await untilHere();
 *          navigation.navigate('TransactionResultScreen', …);
 */
export function useUntilHere() {
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  return (otherwise?: () => void) =>
    new Promise<void>((resolve) => {
      if (!navigation || navigation.isFocused()) return resolve();
      const isClosed = navigation.getState().routes.every(({ key }) => key !== route?.key);
      if (isClosed) return otherwise?.();
      const end = (goOn?: () => void) => () => {
        stops.forEach((stop) => stop());
        goOn?.();
      };
      const stops = [
        navigation.addListener('focus', end(resolve)),
        navigation.addListener('beforeRemove', end(otherwise)),
      ];
    });
}
