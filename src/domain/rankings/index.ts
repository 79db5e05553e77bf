export * from './getRanking';
export * from './rankKinds';
export type * from './records';
