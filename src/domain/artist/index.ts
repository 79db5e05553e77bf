export * from './Artist';
export type * from './records';
