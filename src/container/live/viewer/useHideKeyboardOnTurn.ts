import { useEffect, useRef } from 'react';
import { Keyboard, useWindowDimensions } from 'react-native';

/**
 * The keyboard goes when the phone is turned, or the show becomes a small window. In some browsers the
 * keyboard itself changes the height, which therefore doesn't count.
 */
export function useHideKeyboardOnTurn(): void {
  const { width } = useWindowDimensions();
  const before = useRef(width);
  useEffect(() => {
    if (before.current !== width) Keyboard.dismiss();
    before.current = width;
  }, [width]);
}
