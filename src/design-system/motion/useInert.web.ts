import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/**
 * For a view that lets nobody touch what it holds, such as buttons that have faded. A browser would still
 * press those that lie in a view of their own with "box-none", as in every app bar.
 */
export function useInert(isInert: boolean) {
  const ref = useRef<View>(null);
  useLayoutEffect(() => {
    (ref.current as unknown as HTMLElement).inert = isInert;
  }, [isInert]);
  return ref;
}
