import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { shell } from '@/platform/shell';

/** A pressed button's rectangle in window coordinates; all 0 before the first press. */
export interface ButtonLayout {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Whether the screen around the caller has the focus. Overlays outside all screens always have it. */
function useIsInFront(): boolean {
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

/**
 * Answers the phone's back key while the caller's screen has the focus. The handler returns true when
 * it took the key; the latest registered is asked first.
 *
 * A changed dependency registers anew and so comes to the front: a list that opens names its open
 * flag. A changed handler alone keeps its place, or a screen that draws again would take the key from
 * the dialog above it.
 */
export function useFocusBackHandler(
  handler: () => boolean,
  dependencies: readonly unknown[] = [],
): void {
  const isInFront = useIsInFront();
  const onBack = useEffectEvent(handler);

  useEffect(
    () => (isInFront ? shell.onBack(() => onBack()) : undefined),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller's own list
    [isInFront, ...dependencies],
  );
}
