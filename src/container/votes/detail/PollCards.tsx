/*
 * Lays polls out in a horizontal list that snaps from card to card. The caller draws each card and
 * states its width, and the gap is added here.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { DarkSubtitleContainer, SnappableFlatList } from '@/design-system/components';

interface PollCardsProps<Poll> {
  title: string;
  polls: Poll[];
  renderPoll: (poll: Poll) => ReactElement;
  cardWidth: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * Serves as the separator's width and as part of the snapping step: a card of 128 snaps every 140.
 * If the two differed, each further card would stop more out of place.
 */
const GAP = 12;

/** Some of a vote's polls, side by side under a title. */
export const PollCards = <Poll extends { pollIdx: number }>({
  title,
  polls,
  renderPoll,
  cardWidth,
  style,
}: PollCardsProps<Poll>) => (
  <View style={[styles.block, style]}>
    <DarkSubtitleContainer text={title} />
    <SnappableFlatList
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      snapPageWidth={cardWidth + GAP}
      data={polls}
      keyExtractor={({ pollIdx }) => String(pollIdx)}
      renderItem={({ item }) => renderPoll(item)}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={styles.cards}
    />
  </View>
);

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  block: { gap: 16 },
  cards: { paddingHorizontal: 20 },
  gap: { width: GAP },
});
