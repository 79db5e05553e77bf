export { LongList } from './LongList';
export type { LongListProps } from './longListProps';
