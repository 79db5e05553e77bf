export * from './refreshCardSummaries';
export * from './useGetVosselOwnedByMeByTokenId';
export * from './useGetVosselSummaries';
export * from './usePostFavorite';
