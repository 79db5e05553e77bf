/*
 * Shows the body of the ranking screen: the fan's own card, then the list of first places, or a
 * single message if the ranking is empty. It names all its reads up front, then takes the results
 * through the hooks, which suspend until their data is there. Each time the fan's own texts
 * change, the view is logged.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { artistQuery, useCurrentArtistId, useReadTogether } from '@/data';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { isNewRankQuery } from '../data/useGetIsNewRank';
import { lastRankQuery } from '../data/useGetLastRank';
import { nearRankQuery } from '../data/useGetNearRank';
import { topRankQuery, useGetTopRank } from '../data/useGetTopRank';
import { CountingGuide } from './CountingGuide';
import { OwnRankCard } from './OwnRankCard';
import { RankingTopListItem } from './RankingTopListItem';
import type { LogRanking } from './useRankingViewModel';
import { useRelativeRank, type ShownRanking } from './useRelativeRank';

export interface RankingProps extends ShownRanking {
  log: LogRanking;
}

/** The fan's own place and the first ten. */
export function RankingPlaces({ rankKind, memberId, log }: RankingProps) {
  const { t } = useTranslation();
  const artistId = useCurrentArtistId();
  const read = { kind: rankKind, memberId };
  // Has to come before the hooks below. Each of them suspends on its own read, so without this the
  // requests would start one after another. The queries must be built with the same parameters as
  // in those hooks, or the early answers would not be the ones they look for.
  useReadTogether(
    artistQuery(topRankQuery(read), artistId),
    artistQuery(nearRankQuery(read), artistId),
    artistQuery(lastRankQuery({ memberId }), artistId),
    artistQuery(isNewRankQuery, artistId),
  );
  const { topRank } = useGetTopRank(read);
  const { aboveRank, currentRank, belowRank } = useRelativeRank({ rankKind, memberId });

  // An effect event sees the latest log without being a dependency, so a new log function does not
  // count as another view.
  const logView = useEffectEvent(() => log(ANALYTICS_EVENT_KEY.VIEW_ACTIVITY_RANKING));
  const { rankNumberString, rankDataString } = currentRank;
  // Runs after the first render with data and again when the place or the figure changes, for
  // instance from 12 to 11. A render that leaves both texts as they were logs nothing.
  useEffect(() => logView(), [rankNumberString, rankDataString]);

  // Stands after all hooks, whose order must not change between renders. An empty ranking hides
  // the own card too. The spacers share the free height 3 to 4, so with 700 to spare the message
  // has 300 above it and 400 below.
  if (topRank.length === 0) {
    return (
      <View style={styles.page}>
        <View style={{ flex: 3 }} />
        <Text style={styles.empty}>{t('ACTIVITY_RANKING_DETAIL_RANK_TOP_EMPTY')}</Text>
        <View style={{ flex: 4 }} />
      </View>
    );
  }
  return (
    <>
      <View style={styles.heading}>
        <Text role="heading" style={tavioTypography.TitleSB18}>
          {t('ACTIVITY_RANKING_DETAIL_MY_RANKING_SECTION_TITLE')}
        </Text>
        <CountingGuide rankKind={rankKind} log={log} />
      </View>
      <OwnRankCard above={aboveRank} current={currentRank} below={belowRank} />
      <Text role="heading" style={[tavioTypography.TitleSB18, styles.heading]}>
        TOP 10
      </Text>
      {topRank.map((place) => (
        <RankingTopListItem key={`${place.rankNumber}-${place.user.nickname}`} item={place} />
      ))}
      <View style={styles.end} />
    </>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 12,
  },
  end: { height: 60 },
  page: { flexGrow: 1 },
  empty: { ...tavioTypography.BodyM16, textAlign: 'center', color: tavioColors.Mono500 },
});
