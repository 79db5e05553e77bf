import { useEffect, useState } from 'react';
import { onKeyboard } from '@/platform/keyboard';

/** Whether the on-screen keyboard has come up since the caller was first drawn. */
export function useKeyboardVisible(): boolean {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => onKeyboard(setIsVisible), []);
  return isVisible;
}
