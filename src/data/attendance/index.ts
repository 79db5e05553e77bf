export * from './startChallengeQuery';
export * from './useGetAttendanceV4';
