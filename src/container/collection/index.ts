export { CollectFilter } from './filter/CollectFilter';
export { useCollectFilter } from './filter/useCollectFilter';
