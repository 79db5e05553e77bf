import { useRef, useState } from 'react';
import type { View } from 'react-native';

/** A pressed button's rectangle in window coordinates; all 0 before the first press. */
export interface ButtonLayout {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Tells what opens beside a button where the button stands. */
export function useButtonLayout() {
  const button = useRef<View>(null);
  const [buttonLayout, setButtonLayout] = useState<ButtonLayout>({
    x: 0,
    y: 0,
    width: 0,
    height: 0,
  });

  const measure = (onMeasured: () => void) =>
    button.current?.measureInWindow((x, y, width, height) => {
      setButtonLayout({ x, y, width, height });
      onMeasured();
    });

  return [button, buttonLayout, measure] as const;
}
