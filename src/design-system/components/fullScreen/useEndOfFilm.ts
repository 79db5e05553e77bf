import { useEffect, useEffectEvent, useRef } from 'react';

const TICK_MS = 1000;

interface EndOfFilmOptions {
  isPaused?: boolean;
  /** How long the film may stand still. */
  patienceSeconds?: number;
}

/**
 * For what has to go on after a film. Calls `goOn` once: at the film's end, when it can't be played, or
 * when no picture has come for some seconds. Gives what the player needs.
 *
 * @example <FullScreenVideo sourceUri={film} {...useEndOfFilm(showResult)} />
 */
export function useEndOfFilm(
  goOn: () => void,
  { isPaused = false, patienceSeconds = 5 }: EndOfFilmOptions = {},
) {
  // Counted in ticks, which stand still with the app in the background as the film does.
  const ticks = useRef(0);
  const hasEnded = useRef(false);

  const end = () => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    goOn();
  };
  const tick = useEffectEvent(() => {
    ticks.current += 1;
    if (ticks.current > patienceSeconds) end();
  });
  useEffect(() => {
    if (isPaused) return;
    const timer = setInterval(() => tick(), TICK_MS);
    return () => clearInterval(timer);
  }, [isPaused]);

  return {
    onProgress: () => {
      ticks.current = 0;
    },
    onEnd: end,
    onError: end,
  };
}
