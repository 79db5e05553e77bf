export * from './isMissionOver';
export * from './startChallengeQuery';
export * from './uncountedPack';
export * from './useGetAttendanceV4';
