export { createVideoClient } from './client';
export type * from './contract';
