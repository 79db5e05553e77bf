export { getAlbum } from './getAlbum';
export { getAlbumListResToMelodexInfo } from './getAlbumListResToMelodexInfo';
export type * from './records';
