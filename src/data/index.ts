export * from './artist/getCachedArtistList';
export * from './constants/queryKeys';
export * from './handleErrorResponse';
export { getQueryClient } from './queryClient';
export * from './retryNetworkErrorFunction';
