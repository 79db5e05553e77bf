export * from './getGrid';
export * from './mappers';
export * from './records';
