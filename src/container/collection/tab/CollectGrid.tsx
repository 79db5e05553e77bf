/*
 * Lays out one list for a page whose cards are there, on their way or unreadable: the caller
 * varies the cards, the count and the placeholder, while header and filters come from the same
 * page object. The spin banner and its line show only while the spin is on, and the filter block
 * only when there is at least one filter.
 */
import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getDefaultVosselWidthWithMaxWidth } from '@/design-system/cards';
import { tavioColors } from '@/design-system/tokens';
import type { VosselCollection } from '@/domain/cards';
import { CollectFilter } from '../filter/CollectFilter';
import { CollectionList } from '../grid/CollectionList';
import { VosselListHeader, VosselListHeaderType } from '../grid/VosselListHeader';
import { CollectionSpinBanner } from './CollectionSpinBanner';
import type { useCollectVosselViewModel } from './useCollectVosselViewModel';

/**
 * Follows whatever the view model returns, so a field renamed there turns up here as a type error.
 */
export type CollectPage = ReturnType<typeof useCollectVosselViewModel>;

interface CollectGridProps {
  page: CollectPage;
  /**
   * Left out while the cards load or can't be read; the list then gets an empty array.
   */
  collections?: readonly VosselCollection[];
  /** Of all that pass the filter; unknown until the first of them are there. */
  count?: number;
  /**
   * This and the props below go on to the list through the rest spread, so their names have to
   * match those of CollectionList.
   */
  isLoading?: boolean;
  onEndReached?: () => void;
  refreshing?: boolean;
  onRefresh?: () => void;
  ListEmptyComponent?: ReactElement;
}

/** The cards, or what stands in their place, below the way to the spin and the filters. */
export function CollectGrid({ page, collections = [], count, ...list }: CollectGridProps) {
  // Comes from a hook, so the card width is worked out anew when the window changes its size.
  const { width } = useWindowDimensions();
  return (
    <CollectionList
      {...list}
      vosselCollectionList={collections}
      onPressVossel={page.onPressVossel}
      ListHeaderComponent={
        page.isSpinEnabled ? (
          <>
            <CollectionSpinBanner
              spinState={page.spinState}
              onPress={() => void page.openSpin()}
              containerStyle={styles.banner}
            />
            <View style={styles.line} />
          </>
        ) : undefined
      }
      StickyFilterComponent={
        page.filters.length > 0 ? (
          <View style={styles.filters}>
            <CollectFilter {...page.filter} items={page.filters} isEtcFilterVisible />
            <VosselListHeader
              type={VosselListHeaderType.COLLECTION}
              count={count}
              sortFilter={page.sorts}
              selectedSortFilter={page.selectedSort}
              setSelectedSortFilter={page.setSelectedSort}
            />
          </View>
        ) : undefined
      }
      vosselWidth={getDefaultVosselWidthWithMaxWidth(width)}
      isBandActive={page.filter.isBandActive}
      paddingHorizontal={0}
      isTabScreen
    />
  );
}

const styles = StyleSheet.create({
  banner: { margin: 16 },
  line: { height: 1, marginHorizontal: 16, backgroundColor: tavioColors.Mono800 },
  filters: { backgroundColor: tavioColors.Mono900 },
});
