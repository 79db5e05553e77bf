import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { onKeyboard } from '@/platform/keyboard';

/**
 * For a text field, which takes the given ref. The phone's back key closes the keyboard and leaves the
 * focus, after which a touch on the field would not bring the keyboard back.
 */
export function useBlurWithKeyboard() {
  const input = useRef<TextInput>(null);
  useEffect(
    () =>
      onKeyboard((isUp) => {
        if (!isUp) input.current?.blur();
      }),
    [],
  );
  return input;
}
