/*
 * Shows the season and the time up to which the ranking is counted, with a guide behind the info
 * icon. It reads both for a deferred kind and member, so that after a change of tab the old lines
 * stay in place until the new data is there. This works only while the component stays mounted, so
 * its Section must not get a changing key.
 */
import { useDeferredValue } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { RankingGuide } from './RankingGuide';
import type { RankingProps } from './RankingPlaces';
import { useRankBaseTime } from './useRankBaseTime';
import { useRelativeRank } from './useRelativeRank';

/** Which season counts, and up to when. */
export function RankingTime({ rankKind, memberId, log }: RankingProps) {
  const { t } = useTranslation();
  // The lines stay while those of the next ranking are on their way.
  const shown = { rankKind: useDeferredValue(rankKind), memberId: useDeferredValue(memberId) };
  // Both hooks take the same deferred values, so season and time belong to one ranking. On the
  // first mount there is no older value to show, and the component suspends as usual.
  const { season } = useRelativeRank(shown);
  const { formattedRankBaseTime } = useRankBaseTime(shown);
  return (
    <>
      <Text style={styles.season}>
        {t('ACTIVITY_RANKING_DETAIL_SEASON_INFORMATION', { season })}
      </Text>
      <View style={styles.line}>
        {formattedRankBaseTime !== '' && <Text style={styles.time}>{formattedRankBaseTime}</Text>}
        <RankingGuide
          title={t('ACTIVITY_RANKING_DETAIL_RANKING_OPERATION_GUIDE_TITLE')}
          items={[
            t('ACTIVITY_RANKING_DETAIL_RANKING_OPERATION_GUIDE_1'),
            t('ACTIVITY_RANKING_DETAIL_RANKING_OPERATION_GUIDE_2'),
            t('ACTIVITY_RANKING_DETAIL_RANKING_OPERATION_GUIDE_3'),
            t('ACTIVITY_RANKING_DETAIL_RANKING_OPERATION_GUIDE_4'),
          ]}
          event="CLICK_ACTIVITY_RANKING_TOOLTIP_SEASON"
          log={log}
        />
      </View>
    </>
  );
}

/**
 * The minimum height of 24 keeps the line's place when there is no time to show and its text is
 * left out.
 */
const styles = StyleSheet.create({
  season: { ...tavioTypography.BodyR14, color: tavioColors.Mono300 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 24 },
  time: { ...tavioTypography.CaptionR12, color: tavioColors.Mono500 },
});
