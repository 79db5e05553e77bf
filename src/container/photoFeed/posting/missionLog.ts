import type { AttendanceMissionParams } from '@/navigation/main/params/common';

/** How the events of posting tell that a fan posts for a mission of the Start challenge. */
export const typeLogOf = ({ challengeId }: AttendanceMissionParams = {}) => ({
  type: challengeId ? 'start' : undefined,
});
export type TypeLog = ReturnType<typeof typeLogOf>;
