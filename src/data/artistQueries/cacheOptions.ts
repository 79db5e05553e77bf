import type { Query, UseQueryOptions } from '@tanstack/react-query';

/** What a caller may say about the cached answer. Left out, the cache's defaults hold. */
export interface CacheOptions<Data> {
  /** How long an answer stays that no screen shows. */
  gcTime?: number;
  /** 0 for what every visit reads anew, in place of `refetchOnMount: 'always'`, which asks twice. */
  staleTime?: number;
  placeholderData?: UseQueryOptions<Data>['placeholderData'];
  refetchOnMount?: boolean | 'always';
  /** Reads anew when the phone has a network again. */
  refetchOnReconnect?: boolean;
}

/** Until a screen shows, nothing holds its answers: the first may not expire while the last one loads. */
const MIN_GC_MS = 60_000;

/** Without the options that were passed as undefined: they would replace the defaults. */
export function given<Data>({ gcTime, ...options }: CacheOptions<Data>): CacheOptions<Data> {
  const kept = { ...options, gcTime: gcTime === undefined ? gcTime : Math.max(gcTime, MIN_GC_MS) };
  return Object.fromEntries(Object.entries(kept).filter(([, value]) => value !== undefined));
}

/**
 * What the library's own suspense hooks set. They also drop `placeholderData`, and then a list could
 * not stay on screen while the next one loads. Its types no longer name `suspense`, so package.json names
 * one version of the library: before another one, see that pages still wait for their first answer.
 */
export const suspending: object = {
  suspense: true,
  throwOnError: (_: Error, query: Query) => query.state.data === undefined,
};
