export * from './postsOfPages';
export * from './removeFromMimoraLists';
export * from './useGetBestMimoras';
export * from './usePostMimora';
