import { memo, useState } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Vossel } from '@/domain/cards';
import { VosselListItem } from './VosselListItem';

interface HorizontalVosselListProps {
  /** The width of each card. */
  size: number;
  list: readonly Vossel[];
  containerStyle?: StyleProp<ViewStyle>;
}

const GAP = 12;

/** Cards in a row, of which the first and the last one can stand in the middle too. */
export const HorizontalVosselList = memo(function HorizontalVosselList({
  size,
  list,
  containerStyle,
}: HorizontalVosselListProps) {
  const [width, setWidth] = useState(0);
  return (
    <View style={[styles.row, containerStyle]}>
      <ScrollView
        horizontal
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        contentContainerStyle={[styles.cards, { paddingHorizontal: Math.max(0, width - size) / 2 }]}
      >
        {list.map((vossel, position) => (
          <VosselListItem key={position} size={size} vossel={vossel} />
        ))}
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { marginTop: 12, paddingTop: 24, paddingBottom: 28 },
  cards: { gap: GAP },
});
