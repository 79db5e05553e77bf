/*
 * Draws the results of one poll as a row of cards, in the order in which they are given.
 */
import { StyleSheet, View } from 'react-native';
import { DarkMultiColumnCard, getMultiColumnCardWidth } from '@/design-system/components';
import { slotDetails, type VoteResult } from '@/domain/votes';
import { CardRow } from '../CardRow';

/** The combinations of a poll, the winner first. */
export function PollRanking({ voteResults }: { voteResults: VoteResult[] }) {
  // The first result sets the card width for the whole row. An empty list, or a first result
  // without slots, counts as 0 columns.
  const columns = voteResults[0]?.votedSlots?.length ?? 0;
  return (
    <View style={styles.ranking}>
      <CardRow
        cards={voteResults}
        cardWidth={getMultiColumnCardWidth(columns)}
        renderCard={({ rank, votedSlots }) => (
          <DarkMultiColumnCard rank={rank} detailsList={(votedSlots ?? []).map(slotDetails)} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ ranking: { paddingVertical: 8 } });
