export { useCompleteAttendanceMission } from './useCompleteAttendanceMission';
export { useEndStartChallenge } from './useEndStartChallenge';
export { useOpenHomeAnew } from './useOpenHomeAnew';
