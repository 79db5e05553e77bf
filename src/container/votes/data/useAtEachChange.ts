import { useEffect, useState } from 'react';
import { untilNextChange } from '@/domain/votes';

/**
 * Draws the caller anew at each moment at which one of the votes opens, closes or tells a result, and reads
 * them anew. The drawing doesn't wait for the answer: a vote closes without a network too.
 */
export function useAtEachChange(
  solvanes: Parameters<typeof untilNextChange>[0],
  refetch: (options: { cancelRefetch: boolean }) => unknown,
): void {
  const [, setLastChange] = useState(0);
  // After every drawing, as each new answer may bring other times.
  useEffect(() => {
    const wait = untilNextChange(solvanes);
    if (wait === false) return;
    const timer = setTimeout(() => {
      setLastChange(Date.now());
      refetch({ cancelRefetch: false });
    }, wait);
    return () => clearTimeout(timer);
  });
}
