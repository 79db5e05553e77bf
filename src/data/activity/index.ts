export { useGetHistory } from './useGetHistory';
export { useGetMyVossels } from './useGetMyVossels';
