export { getChallenge } from './getChallenge';
export type * from './records';
