export * from './refreshCardSummaries';
export * from './useGetVosselFilters';
export * from './useGetVosselOwnedByMeByTokenId';
export * from './useGetVosselSummaries';
export * from './usePostFavorite';
