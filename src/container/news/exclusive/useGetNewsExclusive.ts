/*
 * Reads the exclusive contents page by page with a cursor and hands them on as one flat list,
 * together with the calls for the next page and for a fresh read.
 */
import { askForNextPage, joinPages, QUERY_KEYS, useArtistSuspenseInfiniteQuery } from '@/data';
import type { ExclusivePage } from '@/domain/news';
import { getNews } from '../newsApi';

const PAGE_SIZE = 30;
const FIRST_PAGE = '0';

const itemsOf = ({ results }: ExclusivePage) => results;
const joinItems = joinPages(itemsOf, ({ id }) => id);

/** The exclusive contents of the selected artist. The screen waits for the first page. */
export function useGetNewsExclusive() {
  const list = useArtistSuspenseInfiniteQuery({
    queryKey: QUERY_KEYS.news.exclusive.list,
    queryFnController: getNews().newsControllerControllerGetNewsExclusive,
    params: { limit: PAGE_SIZE, startAfter: FIRST_PAGE },
    initialPageParam: FIRST_PAGE,
    nextPageParamName: 'startAfter',
    itemsOf,
    // The cursor goes back as text, like the first one. A missing or null cursor gives undefined,
    // which tells the query that no page follows.
    getNextPageParam: ({ nextStartAfter }) => nextStartAfter?.toString(),
    select: joinItems,
  });
  return {
    exclusiveItems: list.data,
    fetchNextExclusivePage: () => askForNextPage(list),
    refetchExclusiveList: list.refetch,
    isLoadingMore: list.isFetchingNextPage,
  };
}
