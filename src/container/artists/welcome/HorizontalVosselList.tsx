import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Vossel } from '@/domain/cards';
import { RevealedCard } from './RevealedCard';

interface HorizontalVosselListProps {
  /** The width of each card. */
  size: number;
  list: Vossel[];
}

const GAP = 12;

/** Cards in a row. It rests with a card in the middle, the first and the last one too. */
export function HorizontalVosselList({ size, list }: HorizontalVosselListProps) {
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
      style={styles.row}
      contentContainerStyle={[styles.cards, { paddingHorizontal: Math.max(0, width - size) / 2 }]}
    >
      {list.map((vossel, position) => (
        <RevealedCard key={vossel.tokenId} vossel={vossel} width={size} position={position} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, width: '100%' },
  cards: { gap: GAP, paddingTop: 24, paddingBottom: 28 },
});
