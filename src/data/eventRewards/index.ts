export * from './eventRewardCheckQuery';
export * from './useEventRewardCell';
export * from './useGetCheckEventRewards';
