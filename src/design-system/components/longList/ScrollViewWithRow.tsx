import { ScrollView, View } from 'react-native';
import type { ScrollViewWithRowProps } from './scrollViewWithRowProps';

/** Scrolls a header away, and under it a row that returns as soon as somebody scrolls up. */
export function ScrollViewWithRow({
  header,
  stickyRow,
  children,
  ...props
}: ScrollViewWithRowProps) {
  return (
    <ScrollView
      scrollEventThrottle={1}
      {...props}
      stickyHeaderIndices={[1]}
      stickyHeaderHiddenOnScroll
    >
      <View>{header}</View>
      <View>{stickyRow}</View>
      {children}
    </ScrollView>
  );
}
