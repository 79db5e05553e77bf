export type * from './models';
export { pollDetailAdapter } from './pollDetailAdapter';
export * from './records';
export * from './rules';
export { solvaneByIdAdapter } from './solvaneByIdAdapter';
export { solvaneListAdapter } from './solvaneListAdapter';
