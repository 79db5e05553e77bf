import { useEffect, useState } from 'react';

/**
 * Counts down once a second from the seconds given at the first drawing. The count follows the
 * clock, so it is right again after the app's timers have stood still in the background.
 */
export function useSecondsLeft(startTime: number) {
  const [start] = useState(() => ({ seconds: startTime, at: Date.now() }));
  const [passed, setPassed] = useState(0);

  useEffect(() => {
    const nextSecond = start.at + (passed + 1) * 1000;
    const timer = setTimeout(
      () => setPassed(Math.max(passed + 1, Math.floor((Date.now() - start.at) / 1000))),
      nextSecond - Date.now(),
    );
    return () => clearTimeout(timer);
  }, [start, passed]);

  return start.seconds - passed;
}
