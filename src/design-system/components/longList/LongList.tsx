export { RecycledList as LongList } from './RecycledList';
