import { createContext, use, useLayoutEffect, useRef } from 'react';

const WAIT = 200;

/** Asked when a press is due. An overlay says no to what comes after it has acted or left. */
export const PressGate = createContext<() => boolean>(() => true);

/** A gate for buttons of which only one may act: of two that are pressed almost together, the first. */
export function firstPressOnly(): () => boolean {
  let actedAt = -Infinity;
  return () => {
    const now = performance.now();
    // All presses wait equally long, so this one was made before the last one acted.
    if (now - actedAt < WAIT) return false;
    actedAt = now;
    return true;
  };
}

/**
 * Lets a burst of taps through as one press, 200 ms after the last tap and with its arguments. The
 * wait goes on when the button is drawn again with another handler or disabled, so two taps never act
 * twice and a tap that was allowed is never lost. When the button goes away, the press goes with it.
 */
export function useDebouncedPress<Arguments extends unknown[]>(
  onPress: ((...args: Arguments) => void) | undefined,
) {
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const mayAct = use(PressGate);

  // A later effect could come after the press that it has to stop.
  useLayoutEffect(() => () => clearTimeout(waiting.current), []);

  return (...args: Arguments) => {
    clearTimeout(waiting.current);
    waiting.current = setTimeout(() => {
      if (mayAct()) onPress?.(...args);
    }, WAIT);
  };
}
