import type { ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

export interface ScrollViewWithRowProps extends ScrollViewProps {
  header: ReactNode;
  stickyRow: ReactNode;
  ref?: Ref<ScrollView>;
}
