import { memo, useState, type ComponentType } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import type { Vossel } from '@/domain/cards';
import { VosselListItem, type VosselListItemProps } from './VosselListItem';

interface HorizontalVosselListProps {
  /** The width of each card. */
  size: number;
  list: readonly Vossel[];
  containerStyle?: StyleProp<ViewStyle>;
  /** Draws a card in another way than lying still. */
  Item?: ComponentType<VosselListItemProps & { position: number }>;
}

const GAP = 12;

/** Cards in a row. It rests with a card in the middle, the first and the last one too. */
export const HorizontalVosselList = memo(function HorizontalVosselList({
  size,
  list,
  containerStyle,
  Item = VosselListItem,
}: HorizontalVosselListProps) {
  const [width, setWidth] = useState(0);
  return (
    <ScrollView
      horizontal
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      snapToInterval={size + GAP}
      decelerationRate="fast"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.row, containerStyle]}
      contentContainerStyle={[styles.cards, { paddingHorizontal: Math.max(0, width - size) / 2 }]}
    >
      {list.map((vossel, position) => (
        <Item key={position} size={size} vossel={vossel} position={position} />
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  row: { flexGrow: 0, width: '100%', marginTop: 12, paddingTop: 24, paddingBottom: 28 },
  cards: { gap: GAP },
});
