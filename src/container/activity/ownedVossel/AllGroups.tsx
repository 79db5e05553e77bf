/*
 * Shows how the cards divide by one grouping: the total, the ring, and a scrolling list of groups.
 * The kind comes from the parent and is deferred before it reaches the query, so the old groups
 * can stay on screen, dimmed, while the next ones load. Selection also belongs to the parent: ring
 * and rows both report an index through onSelect, and the ring shows the one that comes back.
 */
import { useDeferredValue } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import { useGetMyVossels } from '../data/useGetMyVossels';
import { parseChartItems } from '../doughnutChart/chartItems';
import { ChartWithTooltip } from '../doughnutChart/ChartWithTooltip';
import { DimWhileWaiting } from './DimWhileWaiting';
import { GroupRow } from './GroupRow';
import type { Grouping } from './useGrouping';

interface AllGroupsProps {
  /**
   * The grouping chosen last; what is on screen may lag behind it.
   */
  kind: Grouping['value'];
  /**
   * Counts from 0; undefined when no group is selected.
   */
  selectedIndex: number | undefined;
  onSelect: (index: number | undefined) => void;
}

/** The ring, and below it every group. */
export function AllGroups({ kind, selectedIndex, onSelect }: AllGroupsProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // The last groups stay until the next ones are there.
  const shownKind = useDeferredValue(kind);
  // Queried with the deferred kind. Passing kind itself would suspend the urgent render and lose
  // the old groups.
  const { result, totalCount } = useGetMyVossels(shownKind).myVossels;

  // The index is used for the ring as well, so the rows must keep the order of result. Whatever
  // the grouping, the group's name is logged as member.
  const selectRow = (index: number, member: string) => {
    onSelect(index);
    logEvent(ANALYTICS_EVENT_KEY.CLICK_VOSSEL_AMOUNT_MEMBER, { member });
  };

  // Dimmed exactly while the two kinds differ. The list adds the bottom inset to its own padding,
  // so that its last row can be scrolled clear of the screen's edge.
  return (
    <DimWhileWaiting isWaiting={shownKind !== kind} style={styles.groups}>
      <Text style={styles.total}>
        {t('TOTAL_PLURAL', { vosselpluralAmount: formatNumbersOnlyWithComma(totalCount) })}
      </Text>
      <View style={styles.chart}>
        <ChartWithTooltip
          chartData={result}
          total={totalCount}
          selectedIndex={selectedIndex}
          onSelect={onSelect}
          outerRadius={80}
          strokeWidth={37}
          dividerColor={tavioColors.Mono900}
          roomBeside={64}
        />
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + 24 }}
      >
        {parseChartItems({ chartData: result, total: totalCount }).map((group, index) => (
          <GroupRow
            key={group.name}
            group={group}
            position={index + 1}
            onPress={() => selectRow(index, group.name)}
          />
        ))}
      </ScrollView>
    </DimWhileWaiting>
  );
}

const styles = StyleSheet.create({
  groups: { flex: 1 },
  total: { ...tavioTypography.TitleSB18, paddingHorizontal: 16, paddingTop: 8 },
  // Above the list, over which a tooltip at the ring's foot reaches.
  chart: { zIndex: 1, alignSelf: 'center', paddingVertical: 24 },
});
