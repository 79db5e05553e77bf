/*
 * Draws one choice of a single vote as a card, with its rank above and its picture, name and
 * amount below.
 */
import { StyleSheet, View } from 'react-native';
import { PollColumn, RankLabel } from '@/design-system/components';
import { colors } from '@/design-system/tokens';
import type { VoteResult } from '@/domain/votes';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';

/**
 * Shared with the CardRow that holds these cards, so that its layout and the card agree.
 */
export const VOTED_RESULT_WIDTH = 128;

/**
 * Ranks 2 and 3 look alike. Rank 4 is not in the table and falls back to 'default'.
 */
const looks: Partial<Record<number, string>> = { 1: 'rankFirst', 2: 'rankRest', 3: 'rankRest' };

/** One of the choices, with the place that it came to. */
export function VotedResultItem({ data: { rank, votedChoice } }: { data: VoteResult }) {
  if (!votedChoice) return null;
  return (
    <View style={styles.card}>
      <RankLabel rank={rank} type={looks[rank] ?? 'default'} />
      <PollColumn
        imageUrl={votedChoice.choiceImageUrl}
        slotChoice={votedChoice.choiceName}
        mainTitleText={`${formatNumbersOnlyWithComma(votedChoice.vunoUsed ?? 0)} VUNO`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 16,
    width: VOTED_RESULT_WIDTH,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.mono900,
  },
});
