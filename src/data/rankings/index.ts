export { addCurrentRankByUserId } from './addCurrentRank';
export { isNewRankQuery, useGetIsNewRank } from './useGetIsNewRank';
export { lastRankQuery, useGetLastRank } from './useGetLastRank';
export { nearRankQuery, useGetNearRank, type NearRankOfKind } from './useGetNearRank';
export { topRankQuery, useGetTopRank, type TopRankItem } from './useGetTopRank';
