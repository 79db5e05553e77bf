/*
 * Draws the line above a list of cards: the amount on the left and a drop-down for the order on
 * the right. The chosen order lives with the caller, so a choice goes up through the setter first
 * and is logged after that.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { DropDownTextButton } from '@/design-system/overlays/dropdown';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { VosselFilterValue } from '@/domain/cards';
import type { ValueOf } from '@/utils/constantRecord';

export const VosselListHeaderType = { COLLECTION: 0, DUPLICATED_VOSSELS: 1 } as const;
export type VosselListHeaderType = ValueOf<typeof VosselListHeaderType>;

interface VosselListHeaderProps {
  /** Nothing while it isn't known. */
  count?: number;
  type: VosselListHeaderType;
  /**
   * The drop-down needs this and the two props below; if one is missing, only the count is shown.
   */
  sortFilter?: readonly VosselFilterValue[];
  selectedSortFilter?: VosselFilterValue;
  setSelectedSortFilter?: (sort: VosselFilterValue) => void;
}

const FROM = { from: 'collect' };

/** How many cards there are, and in which order. */
export function VosselListHeader({
  count,
  type,
  sortFilter,
  selectedSortFilter,
  setSelectedSortFilter,
}: VosselListHeaderProps) {
  const { t } = useTranslation();
  // A COLLECTION header has one text for all amounts. The other type turns to the plural from 2
  // on, so 0 and 1 share the singular text.
  const textOf = (amount: number) =>
    type === VosselListHeaderType.COLLECTION
      ? t('COLLECT_TOTAL_COUNT', { vosselAmount: amount })
      : amount > 1
        ? t('TOTAL_PLURAL', { vosselpluralAmount: amount })
        : t('TOTAL_SINGULAR', { vosselAmount: amount });

  // A count of 0 is still shown, as only undefined leaves the text blank. The Text itself stays,
  // which keeps the drop-down at the right edge.
  return (
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.count}>
        {count !== undefined && textOf(count)}
      </Text>
      {sortFilter && selectedSortFilter && setSelectedSortFilter && (
        <DropDownTextButton
          items={sortFilter.map(({ value, title }) => ({ key: value, value: title }))}
          selectedItem={{ key: selectedSortFilter.value, value: selectedSortFilter.title }}
          align="right"
          iconSize={16}
          iconColor={tavioColors.Mono300}
          buttonTextStyle={styles.sort}
          buttonHitSlop={{ left: 6, right: 6, top: 4, bottom: 4 }}
          onTextButtonClick={() => logEvent(ANALYTICS_EVENT_KEY.CLICK_SORT, FROM)}
          onDropDownItemClick={({ key, value }) => {
            // The drop-down calls the filter's value its key and the title its value, so the names
            // are swapped back here.
            setSelectedSortFilter({ value: key, title: value });
            // The event's type is the title as listed, not the filter's value.
            logEvent(ANALYTICS_EVENT_KEY.APPLY_SORT, { ...FROM, type: value });
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  count: { ...tavioTypography.BodyM14, flexShrink: 1, color: tavioColors.Mono300 },
  sort: { ...tavioTypography.BodyM14, color: tavioColors.Mono300 },
});
