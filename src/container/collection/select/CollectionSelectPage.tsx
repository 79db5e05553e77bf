/*
 * Builds the page on which the fan filters collections and presses one. The outer component keeps
 * the filter's state and the frame, and the inner one reads the data and draws the filter bar and
 * the list. The filter goes down as a prop and becomes query parameters there, while the selection
 * passes through to the list.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  artistQuery,
  clearServerData,
  useCurrentArtistId,
  useReadTogether,
  useRefreshControl,
} from '@/data';
import { useGetVosselFilters, useGetVosselSummaries, vosselFiltersQuery } from '@/data/cards';
import { getDefaultVosselWidthWithMaxWidth } from '@/design-system/cards';
import { ErrorOccurredContent, Section } from '@/design-system/components/failure';
import { ProgressBar } from '@/design-system/components/loading';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import type {
  BaseVossel,
  VosselCollection,
  VosselSummariesParams,
  VosselSummariesSelectMode,
} from '@/domain/cards';
import { CollectFilter } from '../filter/CollectFilter';
import { useCollectFilter, type CollectFilterViewModel } from '../filter/useCollectFilter';
import { CollectionList } from '../grid/CollectionList';
import type { Selection } from '../grid/selection';
import { SelectPage } from './SelectPage';

interface CollectionsProps extends Selection {
  filter: CollectFilterViewModel;
  /** What holds for all cards, whatever they are filtered by. */
  params?: VosselSummariesParams;
  mode?: VosselSummariesSelectMode;
  baseVossel?: BaseVossel;
  onPressVossel: (collection: VosselCollection) => void;
}

/**
 * The filter is left out because the page makes its own.
 */
export interface CollectionSelectPageProps extends Omit<CollectionsProps, 'filter'> {
  title: ReactNode;
  /** Tells in the filter's events what the card is for. */
  from?: string;
  /**
   * Called after the page has gone back by the app bar's button.
   */
  onBack?: () => void;
  /** Stands below the cards. */
  footer?: ReactNode;
}

/** The fan's collections, filtered as they like, to choose from. */
export function CollectionSelectPage({
  title,
  from,
  onBack,
  footer,
  ...collections
}: CollectionSelectPageProps) {
  // Should the cards fail, they come back as they were filtered.
  const filter = useCollectFilter({ from });
  // The Section holds only the filter bar and the cards, so the title, the way back and the footer
  // remain while those wait or fail.
  return (
    <SelectPage title={title} onBack={onBack}>
      <View style={styles.cards}>
        <Section
          waiting={<ProgressBar />}
          failed={(retry) => (
            <ErrorOccurredContent
              onRefresh={() => {
                // Has to come before the retry, which would otherwise start with the old server
                // data still in place.
                clearServerData();
                retry();
              }}
            />
          )}
        >
          <Collections {...collections} filter={filter} />
        </Section>
      </View>
      {footer}
    </SelectPage>
  );
}

/**
 * Kept apart from the page so that its reads happen below the Section, whose waiting and failed
 * views stand in for it.
 */
function Collections({
  filter: { appliedCollectFilterToQueryParams, ...filter },
  params,
  mode,
  baseVossel,
  onPressVossel,
  ...selection
}: CollectionsProps) {
  const { width } = useWindowDimensions();
  const ifStillHere = useIfStillHere();
  useReadTogether(artistQuery(vosselFiltersQuery, useCurrentArtistId()));
  // Later entries win in the query below: an order in the applied filters beats one in params, and
  // either beats newest.
  const filtered = appliedCollectFilterToQueryParams(filter.appliedCollectFilters);
  const cards = useGetVosselSummaries(
    { order: 'newest', ...params, ...filtered },
    mode,
    baseVossel,
  );
  const { filters } = useGetVosselFilters();
  // Only the cards are handed over for refetching, not the list of filters.
  const { isRefreshing, handleRefresh } = useRefreshControl({ refetchFunctions: [cards.refetch] });

  // The query function was taken out of the filter above, so the bar gets just the rest. The
  // selection props are spread first, and the list's own props after them would win over equal
  // names.
  return (
    <>
      <CollectFilter {...filter} items={filters} />
      <CollectionList
        {...selection}
        vosselCollectionList={cards.data}
        isLoading={cards.isChanging}
        vosselWidth={getDefaultVosselWidthWithMaxWidth(width)}
        paddingHorizontal={0}
        isBandActive={filter.isBandActive}
        refreshing={isRefreshing}
        onRefresh={() => void handleRefresh()}
        onEndReached={cards.fetchNextPage}
        onPressVossel={(collection) => ifStillHere(() => onPressVossel(collection))}
      />
    </>
  );
}

/**
 * The cards take the free height, which keeps the footer at the bottom.
 */
const styles = StyleSheet.create({ cards: { flex: 1 } });
