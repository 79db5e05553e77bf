import type { AttendanceList, AttendanceStatus } from '@/domain/attendance';

/** How the events call the state of a day. */
export const LOGGED_STATUS: Readonly<Record<AttendanceStatus, string | null>> = {
  BEFORE_START: null,
  IN_PROGRESS: 'active',
  COMPLETED: 'completed',
  FAILED: 'failed',
};

/** How they call the day itself: "Proof Shot" becomes "proofshot". */
export const getLogAttendanceToday = (title: string | undefined): string | null =>
  title?.toLowerCase().replace(/\s/g, '') || null;

/** Whether it is for new fans or for those who come back. */
export function getChallengeType({ id }: Pick<AttendanceList, 'id'>): string | undefined {
  if (id.startsWith('attendance-comeback')) return 'return';
  return id.startsWith('attendance-check') ? 'signup' : undefined;
}
