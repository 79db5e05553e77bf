export * from './createEventRewardVosselCollection';
export * from './getOwnedByMeResToVosselEntity';
export * from './getVossel';
export * from './records';
export * from './summaries';
