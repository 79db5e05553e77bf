export type * from './models';
export { pollDetailAdapter } from './pollDetailAdapter';
export * from './records';
export * from './rules';
export { slotDetails, solvaneByIdAdapter } from './solvaneByIdAdapter';
export { solvaneListAdapter } from './solvaneListAdapter';
