import type { InfiniteData, QueryKey, UseInfiniteQueryResult } from '@tanstack/react-query';
import { getQueryClient } from '../queryClient';

/**
 * Reads one more page of a list that its reader also changes. A change cuts short the page that is on its
 * way, and then that is asked for again.
 */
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
