/*
 * Splits the page into three layers: the outer one holds the filter and the sort, the middle one
 * reads what surrounds the cards, and the inner one reads the cards. A skeleton stands in for the
 * middle layer, and a grid without cards for the inner one, so header and filters stay in place
 * while cards load or fail. Pulling to refresh reads the cards and their surroundings again.
 */
import { hashKey } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ASYNC_STORAGE_KEY, useFirstTime } from '@/core/storage';
import { useRefreshControl } from '@/data';
import { useGetVosselSummaries } from '@/data/cards';
import {
  Section,
  TabErrorOccurredView,
  withSuspenseFallback,
} from '@/design-system/components/failure';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import type { VosselFilterValue } from '@/domain/cards';
import { useCollectFilter } from '../filter/useCollectFilter';
import { CollectGrid, type CollectPage } from './CollectGrid';
import { CollectVosselSkeleton } from './CollectVosselSkeleton';
import { FAB } from './menu/FAB';
import { FABTooltip } from './menu/FABTooltip';
import { useCollectVosselViewModel, type CollectChoice } from './useCollectVosselViewModel';

/** The fan's cards of the selected artist. What they have chosen outlives whatever can't be read. */
export function CollectVosselScreen() {
  // Both choices are held above the boundary, since a failure inside it unmounts what it wraps,
  // and state kept there would be lost.
  const filter = useCollectFilter({ from: 'collect' });
  const [chosenSort, setSelectedSort] = useState<VosselFilterValue>();
  return <CollectVossel {...{ filter, chosenSort, setSelectedSort }} />;
}

const CollectVossel = withSuspenseFallback(
  (choice: CollectChoice) => {
    const page = useCollectVosselViewModel(choice);
    return (
      <View style={styles.page}>
        <Section
          waiting={<CollectGrid page={page} isLoading />}
          failed={(retry) => (
            <CollectGrid
              page={page}
              ListEmptyComponent={<TabErrorOccurredView onRefresh={retry} />}
            />
          )}
          retryOn={hashKey([page.cardParams])}
        >
          <Cards page={page} />
        </Section>
      </View>
    );
  },
  CollectVosselSkeleton,
  { isTabScreen: true },
);

function Cards({ page }: { page: CollectPage }) {
  const { eventRewardCell } = page;
  // Uses the same parameters that the section hashes for `retryOn`, so the two change together
  // with the filter or the sort.
  const cards = useGetVosselSummaries(page.cardParams);
  const { isRefreshing, handleRefresh } = useRefreshControl({
    refetchFunctions: [cards.refetch, ...page.refetchFunctions],
  });
  // The reward cell goes first. It isn't added to the count shown above the grid, which is the
  // query's own, but it is enough to bring up the tooltip.
  const collections = eventRewardCell ? [eventRewardCell, ...cards.data] : cards.data;
  // The menu draws through a portal, outside this page, so it is taken away whenever the page
  // isn't in front.
  const isInFront = useIsInFront();
  // Ends with a press on the tooltip or on the button, whichever comes first.
  const { isFirstTime, endFirstTime } = useFirstTime(ASYNC_STORAGE_KEY.IsFabUsed);
  // Without a card there is nothing to do yet, and on short phones it would hide the page's words.
  const needsTooltip = isFirstTime && collections.length > 0;

  return (
    <>
      <CollectGrid
        page={page}
        collections={collections}
        count={cards.isChanging ? undefined : cards.collectionCount}
        isLoading={cards.isChanging}
        onEndReached={cards.fetchNextPage}
        refreshing={isRefreshing}
        onRefresh={() => void handleRefresh()}
      />
      {needsTooltip && <FABTooltip onPress={endFirstTime} />}
      {isInFront && <FAB onUse={endFirstTime} />}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
