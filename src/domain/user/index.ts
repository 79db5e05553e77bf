export * from './Me';
export { getUser, type FormFile } from './getUser';
export * from './profileVisibility';
export type * from './records';
export * from './searchUserAdapter';
