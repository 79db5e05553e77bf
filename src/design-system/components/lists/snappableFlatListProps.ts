import type { FlatListProps } from 'react-native';

export interface SnappableFlatListProps<Item> extends FlatListProps<Item> {
  /** The length of a step. */
  snapPageWidth: number;
}
