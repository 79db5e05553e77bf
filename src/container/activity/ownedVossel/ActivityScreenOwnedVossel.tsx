/*
 * Draws the card statistics of a profile: a filter on top, and below it a short legend beside a
 * ring chart. The data and the chosen filter come in as props, and a press on a filter goes back
 * out through setSelectedFilter. The component itself keeps just the selected index, which legend
 * and ring share, so a press on a legend row also selects that group in the ring. While isWaiting
 * is set, the groups shown are those of an earlier filter and are dimmed.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { RadioButtonFilter } from '@/design-system/components/radioButtonFilter';
import { SectionTitle } from '@/design-system/components/texts';
import { useScreenDimensions } from '@/design-system/hooks/useScreenDimensions';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { OwnedVosselChartItem } from '@/domain/activity';
import type { MainStackParamList } from '@/navigation/main/params';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { sumOfCounts } from '../doughnutChart/chartItems';
import { ChartWithTooltip } from '../doughnutChart/ChartWithTooltip';
import { DimWhileWaiting } from './DimWhileWaiting';
import { TOP } from './getTop3Vossels';
import { GroupPicture } from './GroupPicture';
import type { Grouping, useGrouping } from './useGrouping';

/**
 * Takes the filter state exactly as useGrouping returns it, so a filter added there needs no
 * change here.
 */
interface ActivityScreenOwnedVosselProps extends ReturnType<typeof useGrouping> {
  /** The first three groups, and all others together. */
  chartData: readonly OwnedVosselChartItem[];
  /** For the groups of the chosen filter. */
  isWaiting?: boolean;
  /**
   * Adds the link to the full list. Without it, filter clicks are logged as made on somebody
   * else's profile.
   */
  isMyProfile?: boolean;
}

/**
 * In layout units; a screen exactly this wide still gets the small ring.
 */
const SMALL_PHONE = 300;
/**
 * In both sizes the stroke is a little under half the radius (28 of 60, 17 of 36), so the rings
 * look alike. Change them together.
 */
const ring = { outerRadius: 60, strokeWidth: 28 };
const smallRing = { outerRadius: 36, strokeWidth: 17 };

/** A profile's cards: of whom, from when, or of what kind most of them are. */
export function ActivityScreenOwnedVossel({
  chartData,
  filterList,
  selectedFilter,
  setSelectedFilter,
  isWaiting = false,
  isMyProfile = false,
}: ActivityScreenOwnedVosselProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { width } = useScreenDimensions();
  // Counts from 0 into chartData, not into the legend; the two agree because the legend is the
  // head of the same array. Nothing is selected at first.
  const [selectedIndex, setSelectedIndex] = useState<number>();

  // Handed to the title only on the user's own profile, since the route takes no user id.
  const openAll = () => {
    navigation.navigate('MyVosselScreen');
    logEvent(ANALYTICS_EVENT_KEY.CLICK_OWN_VOSSEL_DETAIL);
  };
  // The entry's value is logged, not its label, which changes with the language. For one's own
  // profile, view_type is left out altogether.
  const choose = (grouping: Grouping) => {
    setSelectedFilter(grouping);
    logEvent(ANALYTICS_EVENT_KEY.CLICK_FILTER, {
      from: 'vossel_statistics',
      type: grouping.value,
      ...(!isMyProfile && { view_type: 'others' }),
    });
  };

  // The legend stops at TOP, whereas the ring gets the whole of chartData, in which a fourth entry
  // may stand for the others. With counts 10, 8, 5 and 5 there are three rows, but four parts and
  // a total of 28. Without any groups the legend goes and the ring is centred. Group names serve
  // as keys and so must differ. The first count wears its group's colour.
  return (
    <View style={styles.section}>
      <SectionTitle
        title={t('ACTIVITY_MY_VOSSEL_TITLE')}
        {...(isMyProfile && { description: t('VIEW_ALL'), onPress: openAll })}
      />
      <View style={styles.panel}>
        <RadioButtonFilter.Provider
          filterList={filterList}
          selectedFilter={selectedFilter}
          onSelectedFilterChange={choose}
        >
          <RadioButtonFilter.List filterItemColor="Assistive" />
        </RadioButtonFilter.Provider>
        <DimWhileWaiting
          isWaiting={isWaiting}
          style={[styles.content, chartData.length === 0 && styles.emptyContent]}
        >
          {chartData.length > 0 && (
            <View style={styles.groups}>
              {chartData.slice(0, TOP).map((group, index) => (
                <Pressable
                  key={group.name}
                  role="button"
                  onPress={() => setSelectedIndex(index)}
                  style={({ pressed }) => [styles.group, pressed && styles.pressedGroup]}
                >
                  <GroupPicture group={group} />
                  <View style={styles.texts}>
                    <Text numberOfLines={1} style={styles.name}>
                      {group.name}
                    </Text>
                    <Text
                      numberOfLines={1}
                      style={[styles.count, index === 0 && { color: group.color }]}
                    >
                      {formatNumbersOnlyWithComma(group.count)}
                    </Text>
                  </View>
                </Pressable>
              ))}
            </View>
          )}
          <ChartWithTooltip
            chartData={chartData}
            total={sumOfCounts(chartData)}
            selectedIndex={selectedIndex}
            onSelect={setSelectedIndex}
            {...(width <= SMALL_PHONE ? smallRing : ring)}
          />
        </DimWhileWaiting>
      </View>
    </View>
  );
}

/**
 * The minimum height keeps the panel from shrinking when the legend is missing. A legend row has
 * the panel's own background, so it stands out only while pressed.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  panel: {
    marginHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 16,
    borderRadius: 16,
    backgroundColor: tavioColors.Mono800,
  },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 136,
    paddingLeft: 12,
    paddingRight: 20,
  },
  emptyContent: { justifyContent: 'center', paddingLeft: 20 },
  groups: { flex: 1, maxWidth: 140 },
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 2,
    paddingRight: 4,
    borderRadius: 8,
    backgroundColor: tavioColors.Mono800,
  },
  pressedGroup: { backgroundColor: tavioColors.Mono750 },
  texts: { flex: 1 },
  name: { ...tavioTypography.CaptionM12, color: tavioColors.Mono200 },
  count: { ...tavioTypography.SubtitleSB14, color: tavioColors.Mono400 },
});
