import type { Ref } from 'react';
import type { FlatList, FlatListProps } from 'react-native';

export interface SnappableFlatListProps<Item> extends FlatListProps<Item> {
  /** The length of a step. */
  snapPageWidth: number;
  ref?: Ref<FlatList<Item>>;
}
