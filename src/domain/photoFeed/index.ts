export * from './getMimora';
export * from './paging';
export * from './Post';
export type * from './records';
export * from './vocabulary';
