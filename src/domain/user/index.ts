export * from './Me';
export type * from './records';
