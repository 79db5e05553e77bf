export { createMutex, type Mutex } from './createMutex';
export { tokenContainer } from './tokenContainer';
