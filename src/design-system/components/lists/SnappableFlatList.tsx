import { FlatList } from 'react-native';
import type { SnappableFlatListProps } from './snappableFlatListProps';

/** A list whose scrolling comes to rest at steps of `snapPageWidth`. */
export function SnappableFlatList<Item>({ snapPageWidth, ...props }: SnappableFlatListProps<Item>) {
  return <FlatList decelerationRate="fast" {...props} snapToInterval={snapPageWidth} />;
}
