export { getEventReward } from './getEventReward';
export type * from './records';
