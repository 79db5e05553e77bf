import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { calculateVosselMaxSize } from '@/design-system/cards';

const MARGIN = 40;

/** The measures that a view turns out to have; zero until then. */
export function useRoom() {
  const [room, setRoom] = useState({ width: 0, height: 0 });
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => setRoom(layout);
  return { ...room, onLayout };
}

/** The largest card that fits into a view, with a margin around it. Nothing until the view is laid out. */
export function useCardInRoom() {
  const { width, height, onLayout } = useRoom();
  const card = calculateVosselMaxSize(width - 2 * MARGIN, height - 2 * MARGIN);
  const size = { width: card.vosselWidth, height: card.vosselHeight };
  return { card: size.width > 0 ? size : undefined, onLayout };
}
