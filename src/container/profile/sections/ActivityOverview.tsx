/*
 * Shows five counts of what a user has done, in three rows of boxes, with a line above them that
 * tells which time they refer to. All of it comes from one object of daily statistics, and each
 * count goes to an OverviewItem, which formats it. The first row holds a single box, which
 * therefore gets the full width, and the other two rows hold a pair each.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { dayAndTimeText } from '@/core/i18n';
import { SectionTitle } from '@/design-system/components/texts';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { UserStatsDaily } from '@/domain/activity';
import { OverviewItem } from './OverviewItem';

/** What somebody has done so far, counted. */
export function ActivityOverview({ userStatsDaily }: { userStatsDaily: UserStatsDaily }) {
  const { t } = useTranslation();
  const { createdAt, vosselCount, completedGridCount, joinedSolvaneCount } = userStatsDaily;
  const { joinedLiveCount, offlineBadgeCount } = userStatsDaily;
  // When this comes out empty there is no time to tell, and the whole line is left out together
  // with its margin, so the boxes move up.
  const date = dayAndTimeText(createdAt);
  return (
    <View>
      <SectionTitle title="Overview" />
      <View style={styles.boxes}>
        {date !== '' && (
          <Text style={styles.time}>{t('ACTIVITY_RANKING_BASE_TIME_STANDARD', { date })}</Text>
        )}
        <View style={styles.row}>
          <OverviewItem title={t('VOSSEL_COLLECTION_TITLE')} value={vosselCount} />
        </View>
        <View style={styles.row}>
          <OverviewItem title={t('COMPLETED_GRID_TITLE')} value={completedGridCount} />
          <OverviewItem title={t('JOINED_SOLVANE_TITLE')} value={joinedSolvaneCount} />
        </View>
        <View style={styles.row}>
          <OverviewItem title={t('JOINED_LIVE_TITLE')} value={joinedLiveCount} />
          <OverviewItem title={t('JOINED_OFFILINE_TITLE')} value={offlineBadgeCount} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { gap: 8, paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 8 },
  time: { ...tavioTypography.CaptionR12, marginBottom: 4, color: tavioColors.Mono500 },
});
