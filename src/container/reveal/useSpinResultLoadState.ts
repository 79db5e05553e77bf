import { useState } from 'react';

/**
 * For a show that begins when all its parts are there.
 *
 * @example const { isAllReady, setReady } = useSpinResultLoadState(['front', 'back', 'layout']);
 */
export function useSpinResultLoadState<Part extends string>(parts: readonly Part[]) {
  const [ready, setAllReady] = useState<readonly Part[]>([]);
  return {
    isAllReady: parts.every((part) => ready.includes(part)),
    setReady: (part: Part) =>
      setAllReady((before) => (before.includes(part) ? before : [...before, part])),
  };
}
