/*
 * Lists the fan's point transactions by day under a summary, with a floating shop button and a
 * sheet that explains reward points. One query feeds it all: its transactions become a flat list
 * of rows, and its other fields go to the summary. Pulling down reads it anew and nearing the end
 * asks for the next page. The info icon in the summary opens the sheet.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useRefreshControl } from '@/data';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { PointWebShopFloatingButton } from '@/design-system/components/buttons';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LoadingPage } from '@/design-system/components/loading';
import { LongList } from '@/design-system/components/longList';
import { useBottomSheet } from '@/design-system/overlays/sheet';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { PointSummary } from './PointSummary';
import { PointTransactionEmptyPlaceholder } from './PointTransactionEmptyPlaceholder';
import { PointTransactionItem } from './PointTransactionItem';
import { groupByDate, toPointRows, type PointRow } from './pointTransactions';
import { PointTransactionSectionHeader } from './PointTransactionSectionHeader';
import { RewardPointInfoBottomSheet } from './RewardPointInfoBottomSheet';
import { useGetPointTransactions } from './useGetPointTransactions';

/**
 * The separator stands between all neighbouring rows, so day titles and dividers get this gap as
 * well as transactions.
 */
const SECTION_LIST_ITEM_GAP = 8;
/** The floating button covers none of the last rows. */
const SECTION_LIST_PADDING_BOTTOM = 104;

/** What the fan has to spend on the selected artist, and how it came and went. */
function PointDetailScreen({ navigation }: MainScreenProps<'PointDetailScreen'>) {
  const { bottom } = useSafeAreaInsets();
  const history = useGetPointTransactions();
  // Grouping is done over all pages read so far, on each render, so a day that continues on the
  // next page is grouped with its earlier part. The flat rows carry a kind, by which the list
  // tells apart rows of different shape.
  const rows = toPointRows(groupByDate(history.pointTransactions));
  const { isRefreshing, handleRefresh } = useRefreshControl({
    refetchFunctions: [history.refetch],
  });
  const rewardInfo = useBottomSheet();
  // The empty list of dependencies logs the view once per mount, not again when a page is added or
  // the list is refreshed.
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_MY_ASSET, { kind: 'point' }), []);

  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <LongList
        data={rows}
        hasStatelessRows
        keyExtractor={({ key }) => key}
        getItemType={({ kind }) => kind}
        renderItem={({ item }) => <Row row={item} />}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          <>
            <PointSummary {...history} onInfoIconPress={rewardInfo.openBottomSheet} />
            <View style={styles.band} />
          </>
        }
        ListEmptyComponent={PointTransactionEmptyPlaceholder}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, rows.length > 0 && styles.aboveButton]}
        refreshing={isRefreshing}
        onRefresh={() => void handleRefresh()}
        onEndReached={history.fetchNextPage}
        endWithin={0.5}
        isLoadingMore={history.isFetchingNextPage}
      />
      <PointWebShopFloatingButton path="history" containerStyle={{ bottom: bottom + 40 }} />
      <RewardPointInfoBottomSheet
        isVisible={rewardInfo.isBottomSheetVisible}
        close={rewardInfo.closeBottomSheet}
      />
    </SafeAreaView>
  );
}

/**
 * The wrapper shows the loading page while the screen waits for its data, so the code above can
 * use the history without a loading branch.
 */
export default withSuspenseFallback(PointDetailScreen, LoadingPage);

/**
 * Two kinds are handled first, and the type then leaves only a transaction for the last line. A
 * new kind needs its own branch before it. The row keeps no state, which the list is told through
 * hasStatelessRows.
 */
function Row({ row }: { row: PointRow }) {
  if (row.kind === 'divider') return <View style={styles.divider} />;
  if (row.kind === 'day') return <PointTransactionSectionHeader title={row.title} />;
  return <PointTransactionItem transaction={row.transaction} />;
}

/**
 * Defined outside the screen so that it stays the same component between renders. Made inline, it
 * would be a new type each time and every gap would be mounted again.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * The content grows to the full height, which gives the empty placeholder the rest of the page.
 * The room for the floating button is added only when there are rows to scroll clear of it.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  aboveButton: { paddingBottom: SECTION_LIST_PADDING_BOTTOM },
  band: { height: 8, backgroundColor: tavioColors.Mono800 },
  gap: { height: SECTION_LIST_ITEM_GAP },
  divider: { height: 1, marginHorizontal: 16, backgroundColor: tavioColors.Mono750 },
});
