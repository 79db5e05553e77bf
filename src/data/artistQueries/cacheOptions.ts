import type { Query, UseQueryOptions } from '@tanstack/react-query';

/** What a caller may say about the cached answer. Left out, the cache's defaults hold. */
export interface CacheOptions<Data> {
  gcTime?: number;
  staleTime?: number;
  placeholderData?: UseQueryOptions<Data>['placeholderData'];
  refetchOnMount?: boolean | 'always';
}

/** Without the options that were passed as undefined: they would replace the defaults. */
export const given = <Options extends object>(options: Options): Options =>
  Object.fromEntries(Object.entries(options).filter(([, value]) => value !== undefined)) as Options;

/**
 * What the library's own suspense hooks set. They also drop `placeholderData`, and then a list could
 * not stay on screen while the next one loads.
 */
export const suspending: object = {
  suspense: true,
  throwOnError: (_: Error, query: Query) => query.state.data === undefined,
};
