export * from './getActivity';
export type * from './records';
