import { useRef } from 'react';
import type { NativeScrollEvent } from 'react-native';

/** A fast fling passes so many screens while the next page is read. */
const NEAR = 3;
const AGAIN_AFTER_MS = 1000;

/**
 * Tells of the list's end while somebody scrolls near it: once for each page that has come, and otherwise
 * once a second. The list itself tells only once, and a page that could not be read then would never be
 * asked for again.
 *
 * @param near In screens from the end.
 */
export function useEndOfList(onEndReached: (() => void) | undefined, near = NEAR) {
  const told = useRef({ at: 0, height: 0 });
  return ({ contentOffset, contentSize, layoutMeasurement: screen }: NativeScrollEvent) => {
    const { height } = contentSize;
    if (height - contentOffset.y - screen.height > near * screen.height) return;
    const hasGrown = height > told.current.height;
    if (!hasGrown && Date.now() - told.current.at < AGAIN_AFTER_MS) return;
    told.current = { at: Date.now(), height };
    onEndReached?.();
  };
}
