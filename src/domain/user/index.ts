export * from './Me';
export { getUser, type FormFile } from './getUser';
export type * from './records';
export * from './searchUserAdapter';
