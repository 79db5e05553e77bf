export * from './isMissionPaid';
export * from './packCount';
export * from './startChallengeQuery';
export * from './useGetAttendanceV4';
