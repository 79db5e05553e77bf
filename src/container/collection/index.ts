export { CollectFilter } from './filter/CollectFilter';
export { useCollectFilter } from './filter/useCollectFilter';
export { CollectionList } from './grid/CollectionList';
export { VosselListHeader, VosselListHeaderType } from './grid/VosselListHeader';
