export { Disclaimer } from './Disclaimer';
export { DotItems } from './DotItems';
export { SnappableFlatList } from './SnappableFlatList';
