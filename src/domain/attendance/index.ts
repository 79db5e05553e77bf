export { getAttendance } from './getAttendance';
