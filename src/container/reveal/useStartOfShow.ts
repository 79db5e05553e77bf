import { useEffect, useState } from 'react';

/** As long as a page takes to slide in. */
export const TRANSITION_MS = 300;
const LIMIT_MS = 5000;

/** Starts a show when its parts are ready, and without the missing ones after some seconds. */
export function useStartOfShow(isReady: boolean, delayMs = 0): boolean {
  const [hasStarted, setHasStarted] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasStarted(true), isReady ? delayMs : LIMIT_MS);
    return () => clearTimeout(timer);
  }, [isReady, delayMs]);
  return hasStarted;
}
