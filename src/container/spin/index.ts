export { useRecoverSpinRounds } from './round/useRecoverSpinRounds';
