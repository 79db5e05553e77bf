export * from './refreshCardSummaries';
export * from './useGetVosselFilters';
export * from './useGetVosselOwnedByMe';
export * from './useGetVosselOwnedByMeByTokenId';
export * from './useGetVosselSummaries';
export * from './usePostFavorite';
