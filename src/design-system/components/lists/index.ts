export { Disclaimer, DisclaimerTitle } from './Disclaimer';
export { DotItems } from './DotItems';
export { RowAroundOne } from './RowAroundOne';
export { SnappableFlatList } from './SnappableFlatList';
