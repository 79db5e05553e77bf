export { outcomeOf } from './outcomeOf';
export { useCompleteAttendanceMission } from './useCompleteAttendanceMission';
export { useEndStartChallenge } from './useEndStartChallenge';
export { useOpenHomeAnew } from './useOpenHomeAnew';
