import { Children, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';
import type { WheelScrollViewProps } from './wheelScrollViewProps';

/** Text that a mouse can select would scroll by itself under it. */
const restingPlace = { scrollSnapAlign: 'start', userSelect: 'none' } as ViewStyle;

/**
 * Rests with one of its rows in the middle. A browser tells of the end of every scroll, also of one that
 * the app has made itself: that one ends on the chosen row, which is then chosen once more.
 */
export function WheelScrollView({
  ref,
  children,
  itemHeight,
  padding,
  onRest,
}: WheelScrollViewProps) {
  const view = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => view.current!);
  const rest = useEffectEvent(onRest);

  useEffect(() => {
    const list = view.current!.getScrollableNode() as HTMLElement;
    let isHeld = false;
    const end = () => {
      const row = Math.round(list.scrollTop / itemHeight) * itemHeight;
      // The end of an earlier scroll may be told while the list is turning again.
      const isAtRest = Math.abs(list.scrollTop - row) < 1;
      if (!isHeld && isAtRest) rest(row);
    };
    const listeners = new AbortController();
    const { signal } = listeners;
    list.addEventListener('scrollend', end, { signal });
    list.addEventListener(
      'pointerdown',
      // A mouse drags the list in steps, and each of them ends a scroll.
      ({ pointerType }) => (isHeld = pointerType === 'mouse'),
      { signal },
    );
    window.addEventListener(
      'pointerup',
      () => {
        if (!isHeld) return;
        isHeld = false;
        // Let go right on a row, the list has no way to go any more.
        end();
      },
      { signal },
    );
    return () => listeners.abort();
  }, [itemHeight]);

  return (
    <ScrollView
      ref={view}
      showsVerticalScrollIndicator={false}
      style={{ scrollSnapType: 'y mandatory', scrollPaddingTop: padding } as ViewStyle}
      contentContainerStyle={{ paddingVertical: padding }}
    >
      {Children.map(children, (row) => (
        <View style={restingPlace}>{row}</View>
      ))}
    </ScrollView>
  );
}
