export * from './Artist';
export * from './ArtistMembers';
export { getArtist } from './getArtist';
export type * from './records';
