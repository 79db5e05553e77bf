export * from './claimedVossels';
export * from './dailyAttendance';
export { getAttendance } from './getAttendance';
export type * from './records';
