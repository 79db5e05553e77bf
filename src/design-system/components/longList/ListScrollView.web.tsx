import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/**
 * A browser's list hears of the end of each scroll a moment later. If another page has covered it by then,
 * it has no size, would take its place for the top, and come back with the wrong rows.
 */
export function ListScrollView({
  onScroll,
  ...props
}: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  return (
    <ScrollView
      {...props}
      // Without it only the first and the last event of a scroll come.
      scrollEventThrottle={1}
      onScroll={(event) => {
        if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event);
      }}
    />
  );
}
