/*
 * Shows the ended polls that have details as a row of result cards, on a panel of its own.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import {
  DarkMultiColumnCard,
  DarkSubtitleContainer,
  getMultiColumnCardWidth,
} from '@/design-system/components';
import { colors } from '@/design-system/tokens';
import type { PastPoll } from '@/domain/votes';
import { CardRow } from '../CardRow';

interface SolvanePastPollsInfoProps {
  pastPollsList: PastPoll[];
  pollsLength: number;
}

/** How the vote's earlier polls came out. */
export function SolvanePastPollsInfo({ pastPollsList, pollsLength }: SolvanePastPollsInfoProps) {
  const { t } = useTranslation();
  // An empty array adds nothing in flatMap, so a poll without details drops out, and the type of
  // the others says that they have them. Three polls, one without details, give two cards.
  const polls = pastPollsList.flatMap(({ detailsList, ...poll }) =>
    detailsList ? { ...poll, detailsList } : [],
  );
  // The first poll's number of details sets the width for the whole row.
  return (
    <View style={styles.panel}>
      <DarkSubtitleContainer text={t('SOLVANE_RESULT_IS_HERE')} />
      <CardRow
        cards={polls}
        cardWidth={getMultiColumnCardWidth(polls[0]?.detailsList.length ?? 0)}
        renderCard={(poll) => <DarkMultiColumnCard {...poll} pollsLength={pollsLength} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16, marginTop: 32, paddingVertical: 20, backgroundColor: colors.mono800 },
});
