/*
 * Lays out the title, the member and tag filters, the switch for self-made posts and the sort
 * menu. It keeps no state: values come in through the filters object and each press goes back to a
 * handler of that same object, so the grid and this header cannot disagree about the choice.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CheckCircleIcon, CheckedCircleIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { DropdownMimoraFilter } from '../filters/DropdownMimoraFilter';
import { MemberMimoraFilter } from '../filters/MemberMimoraFilter';
import { PAGE_SIDE } from './mimoraSizes';
import type { TodayFilters } from './useTodayFilters';

/** Above the grid: what it shows, and in which order. */
export function MimoraMainFilters({ filters }: { filters: TodayFilters }) {
  const { t } = useTranslation();
  // One flag drives the icon, its colour and the checked state told to screen readers, so the
  // three change together.
  const isSelfMade = filters.isFilterRadioSelected;
  const Mark = isSelfMade ? CheckedCircleIcon : CheckCircleIcon;
  return (
    <View style={styles.filters}>
      <Text role="heading" style={styles.title}>
        {t('MIMORA_MAIN_VIEW_ALL_TITLE')}
      </Text>
      <MemberMimoraFilter
        artistList={filters.artistList}
        selectedArtistFilter={filters.selectedArtistFilter}
        onPressApplyFilter={filters.handleApplyMemberFilter}
        filterList={filters.mimoraTagsFilter}
        selectedFilterList={filters.selectedFilterList}
        onPressFilterItem={filters.onPressFilterItem}
        resetFilter={filters.resetFilter}
      />
      <View style={styles.row}>
        <Pressable
          role="switch"
          aria-checked={isSelfMade}
          hitSlop={10}
          onPress={filters.onPressRadioButton}
          style={styles.switch}
        >
          <Mark width={20} color={isSelfMade ? tavioColors.Violet500 : tavioColors.Mono600} />
          <Text style={styles.switchText}>{t('MIMORA_MAIN_FILTER_CREATED_BY_ME')}</Text>
        </Pressable>
        <DropdownMimoraFilter filter={filters.sortFilter} setFilter={filters.setSortFilter} />
      </View>
    </View>
  );
}

/**
 * The column itself has no side padding. Title and row bring their own margin, while the member
 * filter gets the full width and sets its own edges. The switch and its label may both shrink, so
 * a long translation gives way instead of pushing the sort menu off the row.
 */
const styles = StyleSheet.create({
  filters: { gap: 12, paddingTop: 24, paddingBottom: 16 },
  title: { ...tavioTypography.TitleSB20, marginHorizontal: PAGE_SIDE },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    marginHorizontal: PAGE_SIDE,
  },
  switch: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  switchText: { ...tavioTypography.BodyM14, flexShrink: 1, color: tavioColors.Mono300 },
});
