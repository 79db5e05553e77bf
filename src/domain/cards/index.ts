export * from './cardProperties';
export * from './createEventRewardVosselCollection';
export * from './getOwnedByMeResToVosselEntity';
export * from './getVossel';
export * from './getVosselFiltersResponseDtoToVosselFilters';
export * from './ownedCopies';
export * from './records';
export * from './summaries';
