export { CopiesPage } from './copies/CopiesPage';
export { VosselList } from './copies/VosselList';
export { CollectFilter } from './filter/CollectFilter';
export { useCollectFilter } from './filter/useCollectFilter';
export { CollectionList } from './grid/CollectionList';
export { VosselListHeader, VosselListHeaderType } from './grid/VosselListHeader';
export { CollectionSelectPage } from './select/CollectionSelectPage';
export { SENDABLE } from './select/sendable';
export { useEndWithArtist } from './select/useEndWithArtist';
