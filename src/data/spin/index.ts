export { useGetSpinStatus } from './useGetSpinStatus';
export { useSpinEnabled } from './useSpinEnabled';
