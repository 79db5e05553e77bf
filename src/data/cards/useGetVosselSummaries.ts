import { hashKey, type InfiniteData } from '@tanstack/react-query';
import { useDeferredValue, useEffect, useEffectEvent } from 'react';
import {
  activitySendVosselSummariesAdapter,
  getVossel,
  lenticularVosselSummariesAdapter,
  vosselSummariesAdapter,
  VosselSummariesSelectMode,
  type BaseVossel,
  type VosselSummariesParams,
  type VosselSummariesRes,
  type VosselSummary,
} from '@/domain/cards';
import { mapWhole } from '@/domain/wholeRecords';
import { askForNextPage } from '../artistQueries/askForNextPage';
import { joinPages } from '../artistQueries/joinPages';
import { useArtistSuspenseInfiniteQuery } from '../artistQueries/useArtistSuspenseInfiniteQuery';
import { useCurrentArtistId } from '../artistQueries/useCurrentArtistId';
import { QUERY_KEYS } from '../constants/queryKeys';

/** More than a screen holds. */
const PAGE_SIZE = 30;
/** After a page could not be read. */
const AGAIN_AFTER_MS = 3000;
const itemsOf = ({ collections }: VosselSummariesRes) => collections;
const allOf = joinPages(itemsOf, ({ collection }) => collection.collectionId);

interface Choice {
  mode: VosselSummariesSelectMode;
  /** The card for which a partner is being chosen. */
  baseVossel?: BaseVossel;
}

const toCells =
  ({ mode, baseVossel }: Choice) =>
  (list: InfiniteData<VosselSummariesRes>) => {
    const { collectionCount = 0, favoritedVosselCount = 0 } = list.pages[0] ?? {};
    const isForPair = mode === VosselSummariesSelectMode.LENTICULAR || baseVossel !== undefined;
    const adapter = isForPair
      ? lenticularVosselSummariesAdapter
      : mode === VosselSummariesSelectMode.ACTIVITY_SEND
        ? activitySendVosselSummariesAdapter
        : vosselSummariesAdapter;
    const toCellsOf = (some: VosselSummary[]) =>
      mapWhole(some, (one) => adapter([one], favoritedVosselCount, baseVossel)).flat();
    const cells = toCellsOf(allOf(list));
    // The mode may leave out all cards of a page. Then the list on screen has not grown, or can't be scrolled,
    // and would never ask for the next one.
    const needsMore =
      cells.length < PAGE_SIZE || toCellsOf(itemsOf(list.pages.at(-1)!)).length === 0;
    return { collectionCount, cells, needsMore, pageCount: list.pages.length };
  };

/**
 * The user's cards by collection, page by page. The screen waits for the first page. When the parameters
 * change, the last cards stay and `isChanging` is true until the first new ones are there.
 */
export function useGetVosselSummaries(
  params: VosselSummariesParams,
  mode: VosselSummariesSelectMode = VosselSummariesSelectMode.DEFAULT,
  baseVossel?: BaseVossel,
) {
  const wanted = { ...params, artistId: useCurrentArtistId() };
  // A screen that waited for new cards at once would stand still, with the sheet open in which the filter
  // was chosen. Another artist's filters never hold.
  const latest = useDeferredValue(wanted);
  const onScreen = latest.artistId === wanted.artistId ? latest : wanted;

  const list = useArtistSuspenseInfiniteQuery({
    queryKey: QUERY_KEYS.vossel.vosselSummaries.list,
    queryFnController: (request: VosselSummariesParams & { page?: number }) =>
      getVossel().vosselControllerGetVosselSummaries({ ...request, size: PAGE_SIZE }),
    params: onScreen,
    initialPageParam: 1,
    nextPageParamName: 'page',
    itemsOf,
    getNextPageParam: ({ collectionCount }, pages) =>
      pages.flatMap(itemsOf).length < collectionCount ? pages.length + 1 : undefined,
    select: toCells({ mode, baseVossel }),
  });
  const { collectionCount, cells, needsMore, pageCount } = list.data;

  const { isFetching, isFetchNextPageError: hasFailed } = list;
  const mustReadOn = needsMore && list.hasNextPage && !isFetching;
  const readOn = useEffectEvent(() => askForNextPage(list));
  useEffect(() => {
    if (!mustReadOn) return;
    const timer = setTimeout(readOn, hasFailed ? AGAIN_AFTER_MS : 0);
    return () => clearTimeout(timer);
  }, [mustReadOn, hasFailed, pageCount]);

  return {
    data: cells,
    collectionCount,
    fetchNextPage: () => askForNextPage(list),
    refetch: list.refetch,
    isLoading: list.isLoading,
    isRefetching: list.isRefetching,
    isChanging:
      hashKey([onScreen]) !== hashKey([wanted]) || (cells.length === 0 && list.hasNextPage),
  };
}
