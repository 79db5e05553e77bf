/*
 * Builds the attendance query for one fixed mission type, once, when the module loads.
 */
import { availableAttendancesQuery } from '@/data/attendance';

export const MISSION_TYPE = { attendanceMissionType: 'grid_onboarding' };

/** For `useReadTogether`. */
export const startChallengeQuery = availableAttendancesQuery(MISSION_TYPE);
