import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** What is printed on a card is designed for a card of this width. */
export const DESIGN_WIDTH = 300;

/** Measures a card; `scale` is 0 until then. */
export function useCardScale() {
  const [width, setWidth] = useState(0);
  return {
    scale: width / DESIGN_WIDTH,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width),
  };
}
