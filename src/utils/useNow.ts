import { useEffect, useState } from 'react';

/**
 * The time, for what is drawn from it: it moves on by itself every so many milliseconds. A component
 * that reads the clock while it is drawn stands still, because the compiler keeps what it has drawn.
 */
export function useNow(everyMs: number): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), everyMs);
    return () => clearInterval(timer);
  }, [everyMs]);
  return now;
}
