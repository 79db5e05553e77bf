import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { DarkMultiColumnCard } from '@/design-system/components';
import { colors } from '@/design-system/tokens';
import type { PastPoll } from '@/domain/votes';
import { PollCards } from './PollCards';

interface SolvanePastPollsInfoProps {
  pastPollsList: PastPoll[];
  pollsLength: number;
}

/** How the vote's earlier polls came out. */
export function SolvanePastPollsInfo({ pastPollsList, pollsLength }: SolvanePastPollsInfoProps) {
  const { t } = useTranslation();
  return (
    <PollCards
      title={t('SOLVANE_RESULT_IS_HERE')}
      polls={pastPollsList.flatMap(({ detailsList, ...poll }) =>
        detailsList ? { ...poll, detailsList } : [],
      )}
      cardWidth={252}
      renderPoll={(poll) => <DarkMultiColumnCard {...poll} pollsLength={pollsLength} />}
      style={styles.panel}
    />
  );
}

const styles = StyleSheet.create({
  panel: { marginTop: 32, paddingVertical: 20, backgroundColor: colors.mono800 },
});
