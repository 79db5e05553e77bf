export * from './removeFromMimoraLists';
export * from './useGetBestMimoras';
