import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { DarkSubtitleContainer, SnappableFlatList } from '@/design-system/components';
import { HorizontalSpacer } from '@/design-system/components/spacers';
import type { SolvaneInfo } from '@/domain/votes';
import { VOTED_RESULT_WIDTH, VotedResultItem } from './VotedResultItem';

/** Everything that could be voted for, the winner first. */
export function SolvaneResultSingleOverallVote({
  solvaneResultPolls: [poll],
}: {
  solvaneResultPolls: SolvaneInfo['polls'];
}) {
  const { t } = useTranslation();
  if (!poll) return null;
  return (
    <>
      <DarkSubtitleContainer text={t('SOLVANE_RESULT_RANK')} />
      <SnappableFlatList
        horizontal
        data={poll.result.voteResults}
        snapPageWidth={VOTED_RESULT_WIDTH + GAP}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.list}
        ItemSeparatorComponent={between}
        renderItem={({ item }) => <VotedResultItem data={item} />}
      />
    </>
  );
}

const GAP = 12;
const between = () => <HorizontalSpacer size={GAP} />;

const styles = StyleSheet.create({ list: { paddingHorizontal: 20 } });
