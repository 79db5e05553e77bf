/*
 * Lays cards of one known width in a horizontal list that snaps card by card.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { SnappableFlatList } from '@/design-system/components';
import { HorizontalSpacer } from '@/design-system/components/spacers';

interface CardRowProps<Card> {
  cards: readonly Card[];
  renderCard: (card: Card) => ReactElement;
  /**
   * Has to match the width that renderCard draws, or the resting points drift further off with
   * each card.
   */
  cardWidth: number;
}

/**
 * Both the separator and part of the snap distance: cards of 200 snap every 212.
 */
const GAP = 12;

/** Cards side by side. Scrolling comes to rest where one of them begins. */
export const CardRow = <Card,>({ cards, renderCard, cardWidth }: CardRowProps<Card>) => (
  <SnappableFlatList
    horizontal
    bounces={false}
    showsHorizontalScrollIndicator={false}
    snapPageWidth={cardWidth + GAP}
    data={cards}
    renderItem={({ item }) => renderCard(item)}
    ItemSeparatorComponent={Gap}
    contentContainerStyle={styles.cards}
  />
);

const Gap = () => <HorizontalSpacer size={GAP} />;

const styles = StyleSheet.create({ cards: { paddingHorizontal: 20 } });
