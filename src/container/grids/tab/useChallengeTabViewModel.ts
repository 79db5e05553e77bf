/*
 * Gathers what the challenge tab shows and does. Seasons, editions and the completed count come
 * from three queries; the season in force then narrows the editions to those with the same title.
 * Choosing a season changes local state only, while a refresh marks all three queries stale.
 */
import { useFocusEffect, useNavigation, type NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { useOpenIntroduced } from '@/container/news';
import { ANALYTICS_EVENT_KEY, logEvent, SCREEN_NAME } from '@/core/analytics';
import {
  artistQuery,
  invalidateArtistQueries,
  QUERY_KEYS,
  useCurrentArtistId,
  useReadTogether,
} from '@/data';
import { seasonsQuery, useGetV4Seasons } from '@/data/seasons/useGetV4Seasons';
import { EditionRewardType, type Edition } from '@/domain/grids';
import type { MainStackParamList } from '@/navigation/main/params';
import { SharedUIStore } from '@/stores';
import { gridStatusQuery, useGetGridStatus } from '../useGetGridStatus';
import { editionsQuery, useGetGridEdition } from './useGetGridEdition';

export function useChallengeTabViewModel() {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const openIntroduced = useOpenIntroduced();
  const artistId = useCurrentArtistId();
  // Comes before the hooks that read the same queries: the editions hook suspends until its data
  // is there, and a query first asked for after it would have to wait its turn.
  useReadTogether(
    artistQuery(seasonsQuery, artistId),
    artistQuery(editionsQuery, artistId),
    artistQuery(gridStatusQuery, artistId),
  );
  const { seasons, currentSeason } = useGetV4Seasons();
  const { editions } = useGetGridEdition();
  const { totalCompletedGridCount } = useGetGridStatus();

  // What the fan has chosen holds until the artist's next season begins.
  const [choice, setChoice] = useState({ season: '', during: '' });
  // Having picked S1 while S2 was current, the user sees S1. Once S3 becomes current, `during` no
  // longer matches and S3 is shown, with no effect needed to reset the choice.
  const season = choice.during === currentSeason.title ? choice.season : currentSeason.title;

  useFocusEffect(() => {
    SharedUIStore.getState().setScreenName(SCREEN_NAME.GRID_SCREEN);
    logEvent(ANALYTICS_EVENT_KEY.VIEW_GRID);
  });

  return {
    totalCompletedGridCount,
    seasons: seasons.map(({ title }) => title),
    season,
    // Records the current season beside the choice, as the comparison above depends on it.
    onSeasonSelected: (title: string) => setChoice({ season: title, during: currentSeason.title }),
    editions: editions.filter((edition) => edition.season.title === season),

    onRefresh: () => {
      const queryKeys = [
        QUERY_KEYS.grids.status,
        QUERY_KEYS.seasons.listV4,
        QUERY_KEYS.editions.list,
      ];
      void invalidateArtistQueries({ queryKeys });
    },

    onEditionPress: async ({ id: editionId, season: { title }, rewardType }: Edition) => {
      const isUnit = rewardType === EditionRewardType.UNIT;
      const type = isUnit ? 'unit' : null;
      logEvent(ANALYTICS_EVENT_KEY.CLICK_GRID_EDITION, { season: title, edition: editionId, type });
      // Editions that reward no unit go straight to their grid page, with the season title; unit
      // editions take the introduced route.
      if (!isUnit) return navigation.navigate('ChallengeGrid', { season: title, editionId });

      await openIntroduced('UNIT_GRID', { editionId });
    },
  };
}
