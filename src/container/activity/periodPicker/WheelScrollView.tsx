import { ScrollView } from 'react-native';
import type { WheelScrollViewProps } from './wheelScrollViewProps';

/** Rests with one of its rows in the middle. */
export const WheelScrollView = ({
  ref,
  children,
  itemHeight,
  padding,
  onRest,
}: WheelScrollViewProps) => (
  <ScrollView
    ref={ref}
    nestedScrollEnabled
    showsVerticalScrollIndicator={false}
    decelerationRate="fast"
    snapToOffsets={children.map((_, index) => index * itemHeight)}
    onMomentumScrollEnd={({ nativeEvent }) => onRest(nativeEvent.contentOffset.y)}
    contentContainerStyle={{ paddingVertical: padding }}
  >
    {children}
  </ScrollView>
);
