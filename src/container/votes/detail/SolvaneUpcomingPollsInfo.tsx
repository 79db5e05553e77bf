/*
 * Shows the coming polls as a titled row of cards, each of which gets its poll's fields as props.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { DarkSingleColumnCard, DarkSubtitleContainer } from '@/design-system/components';
import type { UpcomingPoll } from '@/domain/votes';
import { CardRow } from '../CardRow';

interface SolvaneUpcomingPollsInfoProps {
  upcomingPollsList: UpcomingPoll[];
  pollsLength: number;
}

/** The polls that are still to come. */
export function SolvaneUpcomingPollsInfo({
  upcomingPollsList,
  pollsLength,
}: SolvaneUpcomingPollsInfoProps) {
  const { t } = useTranslation();
  // All cards are 128 wide here, whatever the poll holds. An empty list would leave the title
  // standing alone, so the page draws this block only when there are polls.
  return (
    <View style={styles.block}>
      <DarkSubtitleContainer text={t('SOLVANE_UPCOMING_VOTE')} />
      <CardRow
        cards={upcomingPollsList}
        cardWidth={128}
        renderCard={(poll) => <DarkSingleColumnCard {...poll} pollsLength={pollsLength} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 16, marginTop: 32 } });
