/*
 * Shows the filter and, below it, the cards to choose from, a progress bar or a failure view.
 * Presses go to the view model, which returns the chosen token ids; these dim their cards in the
 * list and decide when the combine button appears.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CollectFilter, CollectionList } from '@/container/collection';
import { getDefaultVosselWidthWithMaxWidth } from '@/design-system/cards';
import { TabErrorOccurredView } from '@/design-system/components/failure';
import { ProgressBar } from '@/design-system/components/loading';
import { tavioColors } from '@/design-system/tokens';
import { CombineButton } from './CombineButton';
import type { UnitGridViewModel } from './useUnitGridViewModel';

/** The fan's cards that can still be combined. */
export function UnitGridVosselList({ page }: { page: UnitGridViewModel }) {
  const { cards, filter, selectedTokenIds } = page;
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // Loaded cards take precedence over an error, so a failed later request leaves the list
  // standing. The failure view needs both an error and no data. The button is mounted at exactly
  // four chosen cards, which starts its slide; at three it is gone.
  return (
    <View style={styles.list}>
      <CollectFilter {...filter} items={page.filters} variant="unitGrid" />
      <View style={styles.cards}>
        {cards.data && (
          <CollectionList
            vosselCollectionList={cards.data}
            vosselWidth={getDefaultVosselWidthWithMaxWidth(width)}
            paddingHorizontal={0}
            paddingBottom={40 + bottom}
            isVosselNumberVisible
            isBandActive={filter.isBandActive}
            dimVosselTokenIds={selectedTokenIds}
            refreshing={page.isRefreshing}
            onRefresh={() => void page.handleRefresh()}
            onEndReached={cards.fetchNextPage}
            onPressVossel={page.onSelectVossel}
          />
        )}
        {!cards.data && !cards.isError && <ProgressBar />}
        {!cards.data && cards.isError && (
          <TabErrorOccurredView onRefresh={() => void cards.refetch()} />
        )}
        {selectedTokenIds.length === 4 && <CombineButton onPress={page.onCTAClick} />}
      </View>
    </View>
  );
}

/**
 * The combine button fills `cards`, not `list`, so its dim layer leaves the filter uncovered.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: tavioColors.Mono800 },
  cards: { flex: 1 },
});
