export * from './activityHistoryDateRange';
export * from './dateFormat';
export * from './relativeTime';
export * from './timeGaps';
export * from './timeLeft';
