import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ASYNC_STORAGE_KEY, useFirstTime } from '@/core/storage';
import { getDefaultVosselWidthWithMaxWidth } from '@/design-system/cards';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { tavioColors } from '@/design-system/tokens';
import { CollectFilter } from '../filter/CollectFilter';
import { CollectionList } from '../grid/CollectionList';
import { VosselListHeader, VosselListHeaderType } from '../grid/VosselListHeader';
import { CollectionSpinBanner } from './CollectionSpinBanner';
import { CollectVosselSkeleton } from './CollectVosselSkeleton';
import { FAB } from './menu/FAB';
import { FABTooltip } from './menu/FABTooltip';
import { useCollectVosselViewModel } from './useCollectVosselViewModel';
import { useSpinEnabled } from './useSpinEnabled';

/** The fan's cards of the selected artist. */
function CollectVossel() {
  const { width } = useWindowDimensions();
  const screen = useCollectVosselViewModel();
  const isSpinEnabled = useSpinEnabled(screen.artistId);

  return (
    <View style={styles.page}>
      <CollectionList
        vosselCollectionList={screen.collections}
        isLoading={screen.isChanging}
        onPressVossel={screen.onPressVossel}
        onEndReached={screen.fetchNextPage}
        refreshing={screen.isRefreshing}
        onRefresh={() => void screen.handleRefresh()}
        ListHeaderComponent={
          isSpinEnabled ? (
            <>
              <CollectionSpinBanner
                spinState={screen.spinState}
                onPress={() => void screen.openSpin()}
                containerStyle={styles.banner}
              />
              <View style={styles.line} />
            </>
          ) : undefined
        }
        StickyFilterComponent={
          screen.filters.length > 0 ? (
            <View style={styles.filters}>
              <CollectFilter {...screen.filter} items={screen.filters} isEtcFilterVisible />
              <VosselListHeader
                type={VosselListHeaderType.COLLECTION}
                count={screen.collectionCount}
                sortFilter={screen.sorts}
                selectedSortFilter={screen.selectedSort}
                setSelectedSortFilter={screen.setSelectedSort}
              />
            </View>
          ) : undefined
        }
        vosselWidth={getDefaultVosselWidthWithMaxWidth(width)}
        isBandActive={screen.filter.isBandActive}
        paddingHorizontal={0}
        isTabScreen
      />
      <ActionMenu />
    </View>
  );
}

/** The menu, and for new fans what it is for. */
function ActionMenu() {
  const isInFront = useIsInFront();
  const { isFirstTime, endFirstTime } = useFirstTime(ASYNC_STORAGE_KEY.IsFabUsed);
  return (
    <>
      {isFirstTime && <FABTooltip onPress={endFirstTime} />}
      {isInFront && <FAB onUse={endFirstTime} />}
    </>
  );
}

export const CollectVosselScreen = withSuspenseFallback(CollectVossel, CollectVosselSkeleton, {
  isTabScreen: true,
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  banner: { margin: 16 },
  line: { height: 1, marginHorizontal: 16, backgroundColor: tavioColors.Mono800 },
  filters: { backgroundColor: tavioColors.Mono900 },
});
