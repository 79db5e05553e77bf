import type { Permission } from './contract';

/** Android has no question about tracking. */
export const tracking: Permission = {
  status: async () => 'unavailable',
  request: async () => 'unavailable',
};
