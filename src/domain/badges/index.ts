export * from './badgeFilters';
export * from './getBadge';
export type * from './records';
