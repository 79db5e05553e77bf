import {
  useQueryClient,
  type FetchInfiniteQueryOptions,
  type FetchQueryOptions,
  type QueryKey,
} from '@tanstack/react-query';

/** Any query's options, whatever it reads. */
type Startable = { queryKey: QueryKey } & {
  [Option in 'queryFn' | 'staleTime' | 'gcTime' | 'getNextPageParam']?: unknown;
};

/**
 * Starts several reads at once, before the hooks that wait for them: a component that suspends for its
 * first read doesn't come to ask for the second one until the first is there.
 *
 * @example useReadTogether(meQuery, artistQuery(newsQuery, artistId));
 */
export function useReadTogether(...queries: Startable[]): void {
  const cache = useQueryClient();
  for (const query of queries) {
    // What has been read or has failed is for the component's own hooks to judge.
    if (cache.getQueryState(query.queryKey)) continue;
    void (query.getNextPageParam
      ? cache.prefetchInfiniteQuery(query as FetchInfiniteQueryOptions)
      : cache.prefetchQuery(query as FetchQueryOptions));
  }
}
