import { useRef } from 'react';
import type { NativeScrollEvent } from 'react-native';

/** In screens from the end. */
const NEAR = 1;
const AGAIN_AFTER_MS = 1000;

/**
 * Tells of the list's end while somebody scrolls near it, once a second. The list itself tells only
 * once, and a page that could not be read then would never be asked for again.
 */
export function useEndOfList(onEndReached: (() => void) | undefined) {
  const toldAt = useRef(0);
  return ({ contentOffset, contentSize, layoutMeasurement: screen }: NativeScrollEvent) => {
    const left = contentSize.height - contentOffset.y - screen.height;
    if (left > NEAR * screen.height || Date.now() - toldAt.current < AGAIN_AFTER_MS) return;
    toldAt.current = Date.now();
    onEndReached?.();
  };
}
