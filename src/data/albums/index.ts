export * from './albumFiles';
export { downloadMelodex } from './downloadMelodex';
export { useGetLocalMelodexList } from './useGetLocalMelodexList';
export { useGetMelodexDetail } from './useGetMelodexDetail';
export { melodexListQuery, useGetMelodexList } from './useGetMelodexList';
export { useGetMelodexTracks } from './useGetMelodexTracks';
