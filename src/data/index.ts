export * from './artist/getCachedArtistList';
export * from './artist/useGetArtistList';
export * from './artistQueries';
export * from './constants/queryKeys';
export * from './handleErrorResponse';
export { getQueryClient } from './queryClient';
export * from './retryNetworkErrorFunction';
export * from './user/getCachedMe';
export * from './user/useGetMe';
