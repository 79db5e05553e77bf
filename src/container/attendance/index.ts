export { showAttendanceDialog, useAttendanceDialog } from './dialog/useAttendanceDialog';
export { readAttendance } from './useGetAttendance';
