export * from './records';
export * from './spinApi';
