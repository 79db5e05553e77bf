/*
 * Gives a wheel row its fixed height, on which the wheel's scroll offsets rely, and leaves the
 * content to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface WheelItemProps<Row> {
  item: Row;
  isSelected: boolean;
  height: number;
  renderContent: (item: Row, isSelected: boolean) => ReactNode;
}

/**
 * The comma after Row keeps TSX from reading it as a tag.
 */
export const WheelItem = <Row,>({
  item,
  isSelected,
  height,
  renderContent,
}: WheelItemProps<Row>) => (
  <View aria-selected={isSelected} style={[styles.row, { height }]}>
    {renderContent(item, isSelected)}
  </View>
);

const styles = StyleSheet.create({ row: { justifyContent: 'center' } });
