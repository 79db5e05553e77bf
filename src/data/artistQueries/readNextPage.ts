import type { InfiniteData, QueryKey, UseInfiniteQueryResult } from '@tanstack/react-query';
import { getQueryClient } from '../queryClient';

/**
 * For whoever changes a list: a page that is on its way would undo the change. Make the change at once,
 * without waiting, or `readNextPage` goes on with the old list.
 */
export const stopReading = (queryKey: QueryKey): void =>
  void getQueryClient().cancelQueries({ queryKey, exact: true });

/** Reads one more page of a list. When a change has cut that short, it is asked for again. */
export async function readNextPage({
  queryKey,
  fetchNextPage,
}: Pick<UseInfiniteQueryResult, 'fetchNextPage'> & { queryKey: QueryKey }): Promise<void> {
  const countPages = () =>
    getQueryClient().getQueryData<InfiniteData<unknown>>(queryKey)?.pages.length;
  const count = countPages();
  const { isError } = await fetchNextPage({ cancelRefetch: false });
  if (count && count === countPages() && !isError) await readNextPage({ queryKey, fetchNextPage });
}
