import type { ReactNode, Ref } from 'react';
import type { ScrollView } from 'react-native';

export interface WheelScrollViewProps {
  ref: Ref<ScrollView>;
  /** Rows of equal height. */
  children: ReactNode[];
  itemHeight: number;
  /** Lets the first and the last row reach the middle. */
  padding: number;
  /** Told how far it is scrolled when it has come to rest. */
  onRest: (offset: number) => void;
}
