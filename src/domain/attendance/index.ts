export * from './claimedVossels';
export { getAttendance } from './getAttendance';
export type * from './records';
