export * from './albumFiles';
export { useGetLocalMelodexList } from './useGetLocalMelodexList';
export { useGetMelodexDetail } from './useGetMelodexDetail';
export { melodexListQuery, useGetMelodexList } from './useGetMelodexList';
