export * from './refreshOnAir';
export * from './useGetLiveSessions';
