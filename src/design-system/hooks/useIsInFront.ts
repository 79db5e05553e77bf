import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Whether the caller's page or tab has the focus. What lies outside all pages is always in front. */
export function useIsInFront(): boolean {
  const navigation = use(NavigationContext);
  return useSyncExternalStore(
    (notify) => {
      const removals = [
        navigation?.addListener('focus', notify),
        navigation?.addListener('blur', notify),
      ];
      return () => removals.forEach((remove) => remove?.());
    },
    () => navigation?.isFocused() ?? true,
  );
}
