import { useRef, useState } from 'react';

/**
 * An action that runs once until it has ended, however often it is called meanwhile: calls in between
 * do nothing. Gives whether it runs, for what the screen shows, and the action.
 *
 * @example const [isSending, send] = useOneAtATime(async () => { … });
 */
export function useOneAtATime<Arguments extends unknown[]>(
  action: (...args: Arguments) => Promise<unknown>,
): [isRunning: boolean, run: (...args: Arguments) => Promise<void>] {
  const [isRunning, setRunning] = useState(false);
  // The state lags behind: two quick presses would both read it as free.
  const isTaken = useRef(false);

  const run = async (...args: Arguments) => {
    if (isTaken.current) return;
    isTaken.current = true;
    setRunning(true);
    try {
      await action(...args);
    } finally {
      isTaken.current = false;
      setRunning(false);
    }
  };
  return [isRunning, run];
}
