import { createContext, use, useState } from 'react';
import {
  FlatList,
  View,
  type CellRendererProps,
  type LayoutChangeEvent,
  type ViewStyle,
} from 'react-native';
import type { SnappableFlatListProps } from './snappableFlatListProps';

const Snapping = createContext({
  onFirstCellLayout: (_event: LayoutChangeEvent) => {},
  stop: 'normal',
});

function Cell({ index, style, onLayout, ...props }: CellRendererProps<unknown>) {
  const { onFirstCellLayout, stop } = use(Snapping);
  return (
    <View
      {...props}
      style={[style, { scrollSnapAlign: 'start', scrollSnapStop: stop } as ViewStyle]}
      onLayout={(event) => {
        onLayout?.(event);
        if (index === 0) onFirstCellLayout(event);
      }}
    />
  );
}

/**
 * Browsers rest at elements, not at distances. The cells are one step apart, so each is a place to rest,
 * shifted by what stands before the first one.
 */
export function SnappableFlatList<Item>({
  snapPageWidth: _step,
  ...props
}: SnappableFlatListProps<Item>) {
  const [start, setStart] = useState(0);
  const snapping = {
    scrollSnapType: `${props.horizontal ? 'x' : 'y'} mandatory`,
    scrollPadding: start,
  } as ViewStyle;

  return (
    <Snapping
      value={{
        onFirstCellLayout: ({ nativeEvent: { layout } }) =>
          setStart(props.horizontal ? layout.x : layout.y),
        // However fast the fling is, it ends at the next one.
        stop: props.disableIntervalMomentum ? 'always' : 'normal',
      }}
    >
      <FlatList {...props} style={[props.style, snapping]} CellRendererComponent={Cell} />
    </Snapping>
  );
}
