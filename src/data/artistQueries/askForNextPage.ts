import type { UseInfiniteQueryResult } from '@tanstack/react-query';

type PagedQuery = Pick<UseInfiniteQueryResult, 'hasNextPage' | 'isFetching' | 'fetchNextPage'>;

/** For whoever comes near the end of a list: reads on, unless that was all or something is being read. */
export function askForNextPage({ hasNextPage, isFetching, fetchNextPage }: PagedQuery): void {
  if (hasNextPage && !isFetching) void fetchNextPage({ cancelRefetch: false });
}
