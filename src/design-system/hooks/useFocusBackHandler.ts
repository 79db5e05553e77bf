import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, type ContextType } from 'react';
import { shell } from '@/platform/shell';
import { useIsInFront } from './useIsInFront';

type Navigation = ContextType<typeof NavigationContext>;

/** Puts the handlers of the overlays that lie above all screens in front again, oldest first. */
const overlays = new Set<() => void>();

function register(handler: () => boolean, navigation: Navigation): () => void {
  let remove = shell.onBack(handler);
  if (navigation) {
    // A screen may get the focus under an open overlay, which keeps the key.
    overlays.forEach((raise) => raise());
    return () => remove();
  }
  const raise = () => {
    remove();
    remove = shell.onBack(handler);
  };
  overlays.add(raise);
  return () => {
    overlays.delete(raise);
    remove();
  };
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
  const navigation = use(NavigationContext);
  const isInFront = useIsInFront();
  const onBack = useEffectEvent(handler);

  useEffect(
    () => (isInFront ? register(() => onBack(), navigation) : undefined),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller's own list
    [isInFront, navigation, ...dependencies],
  );
}
