export { useAttendanceDialog } from './dialog/useAttendanceDialog';
