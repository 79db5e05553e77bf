export * from './Artist';
export { getArtist } from './getArtist';
export type * from './records';
