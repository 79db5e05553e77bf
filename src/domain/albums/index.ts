export { getAlbum } from './getAlbum';
export {
  albumResToMelodexInfo,
  getAlbumListResToMelodexInfo,
} from './getAlbumListResToMelodexInfo';
export type * from './records';
