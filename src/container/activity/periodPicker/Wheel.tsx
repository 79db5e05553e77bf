import { LinearGradient } from 'expo-linear-gradient';
import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { tavioColors } from '@/design-system/tokens';
import { WheelItem } from './WheelItem';
import { WheelScrollView } from './WheelScrollView';

export interface WheelRow {
  /** Tells the rows apart. */
  label: string;
}

interface WheelProps<Row extends WheelRow> {
  /** An odd number, so that there is a row in the middle. */
  visibleItemCount: number;
  itemHeight: number;
  selectedItem: WheelRow;
  data: readonly Row[];
  /** Told which row has come to rest in the middle. */
  onItemSelected: (row: Row) => void;
  renderContent: (row: Row, isSelected: boolean) => ReactNode;
  keyExtractor: (row: Row) => string;
  style?: StyleProp<ViewStyle>;
}

/** A list that turns under its middle row. */
export function Wheel<Row extends WheelRow>({
  visibleItemCount,
  itemHeight,
  selectedItem,
  data,
  onItemSelected,
  renderContent,
  keyExtractor,
  style,
}: WheelProps<Row>) {
  const list = useRef<ScrollView>(null);
  const selectedIndex = data.findIndex(({ label }) => label === selectedItem.label);

  useLayoutEffect(() => {
    if (selectedIndex < 0) return undefined;
    const turn = () => list.current?.scrollTo({ y: selectedIndex * itemHeight, animated: false });
    // At once, so that no other row shows in between. A phone may not have laid out the rows by then.
    turn();
    const frame = requestAnimationFrame(turn);
    return () => cancelAnimationFrame(frame);
  }, [selectedIndex, data.length, itemHeight]);

  return (
    <View style={[{ height: itemHeight * visibleItemCount }, style]}>
      <WheelScrollView
        ref={list}
        itemHeight={itemHeight}
        padding={itemHeight * Math.floor(visibleItemCount / 2)}
        onRest={(offset) => {
          // Phones rest at whole pixels, which may be a little above the row.
          const row = data[Math.round(offset / itemHeight)];
          if (row) onItemSelected(row);
        }}
      >
        {data.map((row, index) => (
          <WheelItem
            key={keyExtractor(row)}
            item={row}
            isSelected={index === selectedIndex}
            height={itemHeight}
            renderContent={renderContent}
          />
        ))}
      </WheelScrollView>
      <LinearGradient
        colors={[tavioColors.Mono750, `${tavioColors.Mono750}00`]}
        style={styles.fade}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', top: 0, left: 0, right: 0, height: '40%', pointerEvents: 'none' },
});
