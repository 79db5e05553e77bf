/*
 * Arranges a round's cards in a scrollable grid under a title, and leaves the look of each card to
 * the caller.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { widthRatioForVossel, tavioColors, tavioTypography } from '@/design-system/tokens';

/** A round has so many cards. */
export const CARD_COUNT = 16;

interface SpinCardsLayoutProps {
  title: string;
  /**
   * Padding inside the scrolled content, so it moves away with the cards.
   */
  spaceAbove: number;
  /**
   * Called for positions 0 to 15 on every render of the layout.
   */
  renderCard: (position: number) => ReactNode;
}

/** The cards of a round, four in a row. */
export const SpinCardsLayout = ({ title, spaceAbove, renderCard }: SpinCardsLayoutProps) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    contentContainerStyle={[styles.content, { paddingTop: spaceAbove }]}
  >
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <View style={styles.middle}>
      <View style={styles.grid}>
        {Array.from({ length: CARD_COUNT }, (_, position) => (
          <View key={position} style={styles.cell}>
            <View style={styles.card}>{renderCard(position)}</View>
          </View>
        ))}
      </View>
    </View>
  </ScrollView>
);

/**
 * Cells of 25% put the 16 cards in four rows. Their padding of 6 leaves 12 points between
 * neighbours and, with the grid's margin of 10, 16 at the sides. Growing content centres the grid
 * on tall screens and scrolls on short ones.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  title: {
    ...tavioTypography.BodyR14,
    color: tavioColors.Mono400,
    textAlign: 'center',
    marginHorizontal: 40,
  },
  // The button lies over its end.
  middle: { flexGrow: 1, justifyContent: 'center', paddingTop: 32, paddingBottom: 116 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginHorizontal: 10 },
  cell: { width: '25%', padding: 6 },
  card: { aspectRatio: widthRatioForVossel },
});
