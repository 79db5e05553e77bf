import { StyleSheet } from 'react-native';
import {
  DarkMultiColumnCard,
  getMultiColumnCardWidth,
  SnappableFlatList,
} from '@/design-system/components';
import { HorizontalSpacer } from '@/design-system/components/spacers';
import type { VotedSlot, VoteResult } from '@/domain/votes';
import { formatBigNumbers } from '@/utils/numberFormat';

/** The combinations of a poll, the winner first. */
export function PollRanking({ voteResults }: { voteResults: VoteResult[] }) {
  const columns = voteResults[0]?.votedSlots?.length ?? 0;
  return (
    <SnappableFlatList
      horizontal
      data={voteResults}
      snapPageWidth={getMultiColumnCardWidth(columns) + GAP}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.list}
      ItemSeparatorComponent={between}
      renderItem={({ item: { rank, votedSlots = [] } }) => (
        <DarkMultiColumnCard rank={rank} detailsList={votedSlots.map(toColumn)} />
      )}
    />
  );
}

const toColumn = (slot: VotedSlot) => ({
  imageUrl: slot.slotChoiceCardImageUrl,
  slotTitle: slot.slotName,
  slotChoice: slot.slotChoiceName,
  mainTitleText: `${formatBigNumbers(slot.vunoUsed)} VUNO`,
});

const GAP = 12;
const between = () => <HorizontalSpacer size={GAP} />;

const styles = StyleSheet.create({ list: { paddingHorizontal: 20, paddingVertical: 8 } });
