import * as SecureStore from 'expo-secure-store';
import { inOrder } from '@/utils/inOrder';
import type { CredentialStore } from './contract';
import { decodeKey, encodeKey } from './keyNames';

/**
 * The phone's secure store can't list its entries, so their names are kept in one more entry. Changes
 * run one after the other: two at once would each write an index without the other's name.
 */
const INDEX = 'index';
const change = inOrder();

async function readIndex(): Promise<string[]> {
  const text = await SecureStore.getItemAsync(INDEX);
  return text ? text.split(' ') : [];
}

export const credentials: CredentialStore = {
  get: (key) => SecureStore.getItemAsync(encodeKey(key)),

  set: (key, value) =>
    change(async () => {
      const name = encodeKey(key);
      const names = await readIndex();
      // The name first: an entry that the index does not know could never be cleared.
      if (!names.includes(name)) await SecureStore.setItemAsync(INDEX, [...names, name].join(' '));
      await SecureStore.setItemAsync(name, value);
    }),

  remove: (key) =>
    change(async () => {
      const name = encodeKey(key);
      await SecureStore.deleteItemAsync(name);
      const names = await readIndex();
      await SecureStore.setItemAsync(INDEX, names.filter((other) => other !== name).join(' '));
    }),

  keys: async () => (await readIndex()).map(decodeKey),

  clear: () =>
    change(async () => {
      for (const name of await readIndex()) await SecureStore.deleteItemAsync(name);
      await SecureStore.deleteItemAsync(INDEX);
    }),
};
