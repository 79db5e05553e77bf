/*
 * Reads the current artist's point transactions in pages of 30 and returns them as one flat list
 * with three balances and the means to load more. readPage evens out each response, itemsOf picks
 * the rows both for counting and for the list, and toHistory joins the pages.
 */
import type { InfiniteData } from '@tanstack/react-query';
import { useEffect } from 'react';
import {
  askForNextPage,
  getQueryClient,
  QUERY_KEYS,
  useArtistSuspenseInfiniteQuery,
  useCurrentArtistId,
} from '@/data';
import { getPoint, type PointTransaction, type PointTransactionPage } from '@/domain/points';
import { mapWhole, withParts } from '@/domain/wholeRecords';

const PAGE_SIZE = 30;

const { pointControllerGetPointTransactions } = getPoint();

const itemsOf = ({ transactions }: PointTransactionPage) => transactions ?? [];

/** The server has sent a page within a list before. */
async function readPage(...request: Parameters<typeof pointControllerGetPointTransactions>) {
  const { data } = await pointControllerGetPointTransactions(...request);
  // Takes a bare page and one inside an array alike. An empty array or missing data becomes {},
  // which itemsOf reads as no transactions.
  return { data: [data].flat()[0] ?? {} };
}

/** Rows have no ids, and two may be alike, so all of them count. */
export const getPointTransactionsResToPointTransaction = (
  pages: readonly PointTransactionPage[],
): PointTransaction[] =>
  mapWhole(pages.flatMap(itemsOf), (transaction) => withParts(transaction, 'createdAt'));

const toHistory = ({ pages }: Pick<InfiniteData<PointTransactionPage>, 'pages'>) => {
  // The balances come from the first page alone, and a field that is absent counts as 0.
  const { totalPointAmount = 0, freePointAmount = 0, upcomingExpiryPointAmount = 0 } = pages[0]!;
  return {
    pointTransactions: getPointTransactionsResToPointTransaction(pages),
    totalPointAmount,
    freePointAmount,
    upcomingExpiryPointAmount,
  };
};

/** What became of the selected artist's points, newest first. Each visit begins with the first page. */
export function useGetPointTransactions() {
  const artistId = useCurrentArtistId();
  const history = useArtistSuspenseInfiniteQuery({
    queryKey: QUERY_KEYS.point.getPointTransactions,
    queryFnController: readPage,
    params: { take: PAGE_SIZE, skip: 0 },
    initialPageParam: 0,
    nextPageParamName: 'skip',
    itemsOf,
    // The next skip is the number of rows loaded so far: two full pages give 60. A page with fewer
    // than 30 rows ends the list, so a history of exactly 60 takes a third request, which finds
    // nothing.
    getNextPageParam: (lastPage, pages) =>
      itemsOf(lastPage).length >= PAGE_SIZE ? pages.flatMap(itemsOf).length : undefined,
    select: toHistory,
    staleTime: 0,
    gcTime: 0,
  });

  // The cleanup runs on leaving and on a change of artist. It removes the entry of the artist
  // being left, because queryKey belongs to the run of the effect that made it.
  useEffect(() => {
    const queryKey = QUERY_KEYS.point.getPointTransactions({ artistId });
    return () => getQueryClient().removeQueries({ queryKey });
  }, [artistId]);

  return {
    ...history.data,
    refetch: history.refetch,
    fetchNextPage: () => askForNextPage(history),
    isFetchingNextPage: history.isFetchingNextPage,
    isRefetching: history.isRefetching,
  };
}
