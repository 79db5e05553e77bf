import { hashKey, type InfiniteData } from '@tanstack/react-query';
import { useDeferredValue, useEffect, useEffectEvent, useRef } from 'react';
import {
  activitySendVosselSummariesAdapter,
  getVossel,
  lenticularVosselSummariesAdapter,
  vosselSummariesAdapter,
  VosselSummariesSelectMode,
  type BaseVossel,
  type VosselSummariesParams,
  type VosselSummariesRes,
} from '@/domain/cards';
import { mapWhole } from '@/domain/wholeRecords';
import { askForNextPage } from '../artistQueries/askForNextPage';
import { joinPages } from '../artistQueries/joinPages';
import { useArtistSuspenseInfiniteQuery } from '../artistQueries/useArtistSuspenseInfiniteQuery';
import { useCurrentArtistId } from '../artistQueries/useCurrentArtistId';
import { QUERY_KEYS } from '../constants/queryKeys';

const PAGE_SIZE = 30;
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
    const summaries = allOf(list);
    const isForPair = mode === VosselSummariesSelectMode.LENTICULAR || baseVossel !== undefined;
    const adapter = isForPair
      ? lenticularVosselSummariesAdapter
      : mode === VosselSummariesSelectMode.ACTIVITY_SEND
        ? activitySendVosselSummariesAdapter
        : vosselSummariesAdapter;
    return {
      collectionCount,
      cells: mapWhole(summaries, (one) => adapter([one], favoritedVosselCount, baseVossel)).flat(),
      pageCount: list.pages.length,
    };
  };

/**
 * The user's cards by collection, page by page. The screen waits for the first page. When the parameters
 * change, the last cards stay and `isChanging` is true until the new ones are there.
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
  const listKey = hashKey([onScreen]);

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
  const { collectionCount, cells, pageCount } = list.data;

  // The mode may leave out all cards of a page. Then the list on screen has not grown, and would never
  // ask for the next one.
  const shown = useRef({ listKey, count: 0 });
  const readOn = useEffectEvent(() => {
    const before = shown.current.listKey === listKey ? shown.current.count : 0;
    if (cells.length === before) askForNextPage(list);
    shown.current = { listKey, count: cells.length };
  });
  useEffect(() => readOn(), [listKey, pageCount]);

  return {
    data: cells,
    collectionCount,
    fetchNextPage: () => askForNextPage(list),
    refetch: list.refetch,
    isLoading: list.isLoading,
    isRefetching: list.isRefetching,
    isChanging: listKey !== hashKey([wanted]),
  };
}
