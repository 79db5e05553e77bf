export { getGrid, type GridStatusCount } from './getGrid';
