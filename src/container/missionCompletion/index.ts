export { useCompleteAttendanceMission } from './useCompleteAttendanceMission';
