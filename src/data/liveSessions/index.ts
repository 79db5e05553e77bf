export * from './useGetLiveSessions';
