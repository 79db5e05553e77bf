import { LASTING, type KeyValueStore } from './contract';

/** Everything else that the page keeps in localStorage survives `clear`. */
const PREFIX = 'kv.';

export const keyValue: KeyValueStore = {
  get: async (key) => localStorage.getItem(PREFIX + key),
  set: async (key, value) => localStorage.setItem(PREFIX + key, value),
  remove: async (key) => localStorage.removeItem(PREFIX + key),
  clear: async () => {
    Object.keys(localStorage)
      .filter((key) => key.startsWith(PREFIX) && !key.startsWith(PREFIX + LASTING))
      .forEach((key) => localStorage.removeItem(key));
  },
};
