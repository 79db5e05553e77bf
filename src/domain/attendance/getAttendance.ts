import { tavioHttpClient } from '@/core/api';

/** The server's operations on the challenges of new fans and of daily attendance. */
export const getAttendance = () => ({
  attendanceControllerCompleteAttendanceStage: (
    id: string | number,
    params: { stageName: string },
  ) =>
    tavioHttpClient({
      method: 'POST',
      url: `/bff/v3/attendances/${encodeURIComponent(id)}/complete`,
      params,
    }),
});
