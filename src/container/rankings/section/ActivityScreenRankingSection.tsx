/*
 * Lays out the ranking part of a profile: title, time, choice of kind and the places nearby. It
 * keeps no state of its own. A choice goes out through `setSelectedKind` and comes back as new
 * props, while the rows show whatever places the hook holds at that moment. Only on the fan's own
 * profile does the title lead on to the full ranking screen.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { dayText } from '@/core/i18n';
import { RadioButtonFilter, type FilterEntry } from '@/design-system/components/radioButtonFilter';
import { SectionTitle } from '@/design-system/components/texts';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import {
  ACTIVITY_RANK_KIND_VALUES,
  getActivityRankKindTitle,
  type ActivityRankKind,
} from '@/domain/rankings';
import type { MainStackParamList } from '@/navigation/main/params';
import { ActivityScreenRankingItem } from './ActivityScreenRankingItem';
import type { useActivityRank } from './useActivityRank';

/**
 * Taken from the hook's return type, so its result can be passed on whole, and a change to it
 * shows up here in type checking.
 */
type ActivityScreenRankingSectionProps = ReturnType<typeof useActivityRank> & {
  isMyProfile: boolean;
};

/**
 * Made once on import, so the entries stay the same objects over all renders, and the selected one
 * is found in the very list that the filter gets.
 */
const kinds: FilterEntry<ActivityRankKind>[] = ACTIVITY_RANK_KIND_VALUES.map((kind) => ({
  label: getActivityRankKindTitle(kind),
  value: kind,
}));

/** Where somebody stands among the fans next to them. */
export function ActivityScreenRankingSection({
  rankBaseTime,
  nearRank: { nearPeople },
  getRankUnit,
  selectedKind,
  setSelectedKind,
  isMyProfile,
}: ActivityScreenRankingSectionProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  // The base time is empty while no ranking of that kind is known. An empty date then leaves out
  // the whole line rather than showing a sentence with a gap.
  const date = dayText(rankBaseTime);

  // The kind goes along as a route parameter, which `useRankingViewModel` takes as its first
  // state. The full screen thus opens on the ranking seen here.
  const openRanking = () => {
    navigation.navigate('RankingScreen', { rankKind: selectedKind });
    logEvent(ANALYTICS_EVENT_KEY.CLICK_ACTIVITY_RANKING);
  };
  // The label goes to analytics as well as onto the button, so changing a title also changes what
  // is recorded.
  const select = ({ label, value }: FilterEntry<ActivityRankKind>) => {
    setSelectedKind(value);
    logEvent(ANALYTICS_EVENT_KEY.CLICK_ACTIVITY_RANKING_SEGMENT, { target_segment: label });
  };

  // Position and rank together make the key, for example "above 1", so a list must not hold the
  // same pair twice. The filter marks `selectedKind` at once, though the rows may still be those
  // of the kind before, for which `getRankUnit` gives the fitting unit.
  return (
    <View style={styles.section}>
      <SectionTitle
        title={t('ACTIVITY_RANKING_TITLE')}
        {...(isMyProfile && {
          description: t('ACTIVITY_RANKING_DETAIL_VIEW_BUTTON'),
          onPress: openRanking,
        })}
      />
      <View style={styles.panel}>
        {date !== '' && (
          <Text style={styles.time}>{t('ACTIVITY_RANKING_BASE_TIME_STANDARD', { date })}</Text>
        )}
        <RadioButtonFilter.Provider
          filterList={kinds}
          selectedFilter={kinds.find(({ value }) => value === selectedKind)}
          onSelectedFilterChange={select}
        >
          <RadioButtonFilter.List />
        </RadioButtonFilter.Provider>
        {nearPeople.map((place) => (
          <ActivityScreenRankingItem
            key={`${place.relativePosition} ${place.rankNumber}`}
            item={place}
            rankUnit={getRankUnit(place)}
          />
        ))}
        {nearPeople.length === 0 && (
          <Text style={styles.empty}>{t('ACTIVITY_RANKING_SECTION_NO_DATA')}</Text>
        )}
      </View>
    </View>
  );
}

/**
 * Hiding the overflow clips the background of the highlighted row to the panel's round corners.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  panel: {
    marginHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: tavioColors.Mono800,
  },
  time: { ...tavioTypography.CaptionR12, paddingHorizontal: 16, color: tavioColors.Mono500 },
  empty: {
    ...tavioTypography.BodyM14,
    marginVertical: 120,
    textAlign: 'center',
    color: tavioColors.Mono500,
  },
});
