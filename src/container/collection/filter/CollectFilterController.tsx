/*
 * Renders the row of chips above the grid from the applied filters, not from what is merely
 * selected in the sheet. A chip with a choice shows that choice in place of its tab's title, and a
 * press hands the tab to the parent. The reset button stands outside the scrolling part, so it
 * stays in view while the chips move.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TavioArtistCategory } from '@/constants/enumerations';
import { ChipButton } from '@/design-system/components/buttons/ChipButton';
import { ChipResetButton } from '@/design-system/components/buttons/ChipResetButton';
import { ChevronDownIcon } from '@/design-system/icons';
import { CHIP_BUTTON_THEME, size } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import { useArtistStore } from '@/stores';
import type { CollectFilterTab, CollectFilterVariant } from './collectFilterTabs';
import { choicesOf } from './selectedCollectFilter';
import type { CollectFilterViewModel } from './useCollectFilter';

interface CollectFilterControllerProps extends Pick<
  CollectFilterViewModel,
  'appliedCollectFilters' | 'isBandActive' | 'handleToggleBandActive'
> {
  items: readonly CollectFilterTab[];
  onReset: () => void;
  onPressFilter: (item: CollectFilterTab) => void;
  variant: CollectFilterVariant;
}

type ChipColor = keyof typeof CHIP_BUTTON_THEME;

/**
 * RightIcon is given a component and not an element, so this builds one with its colour and state
 * already bound.
 */
const chevronOf = (color: ChipColor, state: 'default' | 'activated') =>
  function Chevron() {
    return <ChevronDownIcon width={16} {...CHIP_BUTTON_THEME[color][state].icon} />;
  };
/**
 * Built once for the module, so a chip gets the same component on each render. One made while
 * rendering would be a new type every time, and React would mount the icon afresh.
 */
const chevrons = {
  Secondary: {
    off: chevronOf('Secondary', 'default'),
    on: chevronOf('Secondary', 'activated'),
  },
  Assistive: {
    off: chevronOf('Assistive', 'default'),
    on: chevronOf('Assistive', 'activated'),
  },
};

/** The chips above the grid: what it is filtered by, and the way into the filter sheet. */
export function CollectFilterController({
  items,
  appliedCollectFilters = [],
  isBandActive,
  handleToggleBandActive,
  onReset,
  onPressFilter,
  variant,
}: CollectFilterControllerProps) {
  const { t } = useTranslation();
  // The id keys the scroll view, so a change of artist mounts a new one that doesn't keep the old
  // scroll position. The category decides whether the band chip is there.
  const artist = useArtistStore((state) => state.currentArtistInfo);
  // This also indexes the chevrons, so both values must be keys of that map.
  const color = variant === 'unitGrid' ? 'Assistive' : 'Secondary';
  // The band switch counts too: it can be reset even when no filter is applied.
  const canReset = appliedCollectFilters.length > 0 || isBandActive;

  return (
    <View style={styles.bar}>
      {canReset && <ChipResetButton color={color} onPress={onReset} style={styles.reset} />}
      <ScrollView
        key={artist?.id}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.chips, canReset && styles.besideReset]}
      >
        {artist?.category === TavioArtistCategory.B && (
          <>
            <ChipButton
              label={t('VOSSEL_NUMBER_ENABLE')}
              color={color}
              activated={isBandActive}
              onPress={handleToggleBandActive}
            />
            <View style={styles.divider} />
          </>
        )}
        {items.map((item) => {
          // With three members chosen, Ilvane first, others holds two and the label reads "Ilvane
          // +2". With one there is no suffix. With none, first is undefined, so the chip is off
          // and shows the tab's title.
          const [first, ...others] = choicesOf(appliedCollectFilters, item.key);
          const more = others.length > 0 ? ` +${others.length}` : '';
          return (
            <ChipButton
              key={item.key}
              label={first ? first.title + more : item.title}
              color={color}
              activated={first !== undefined}
              RightIcon={chevrons[color][first ? 'on' : 'off']}
              onPress={() => onPressFilter(item)}
            />
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  reset: { marginLeft: size.vosselList.PADDING_HORIZONTAL, marginRight: 8 },
  chips: {
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: size.vosselList.PADDING_HORIZONTAL,
  },
  besideReset: { paddingLeft: 0 },
  divider: { width: 1, height: 16, backgroundColor: tavioColors.Mono700 },
});
