export { showAttendanceDialog, useAttendanceDialog } from './dialog/useAttendanceDialog';
