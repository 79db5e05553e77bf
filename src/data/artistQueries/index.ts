export * from './invalidateQueriesByIncludes';
export * from './useArtistSuspenseInfiniteQuery';
export * from './useArtistSuspenseQuery';
export * from './useCurrentArtistId';
export * from './useRefreshControl';
