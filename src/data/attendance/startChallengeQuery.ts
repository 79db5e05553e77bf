import { AttendanceControllerGetAvailableAttendancesAttendanceMissionType as missionTypes } from '@/constants/serverEnumerations';
import { availableAttendancesQuery } from './useGetAttendanceV4';

export const MISSION_TYPE = { attendanceMissionType: missionTypes.grid_onboarding };

export const startChallengeQuery = availableAttendancesQuery(MISSION_TYPE);
