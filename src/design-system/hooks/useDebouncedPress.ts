import { useRef } from 'react';

const WAIT = 200;

/**
 * Lets a burst of taps through as one press, 200 ms after the last tap and with its arguments. The
 * wait belongs to the button: it goes on when the button is drawn again with another handler, so two
 * taps never act twice, and when the button is disabled or taken away, so a tap is never lost.
 */
export function useDebouncedPress<Arguments extends unknown[]>(
  onPress: ((...args: Arguments) => void) | undefined,
) {
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);

  return (...args: Arguments) => {
    clearTimeout(waiting.current);
    waiting.current = setTimeout(() => onPress?.(...args), WAIT);
  };
}
