import { browserStart } from '../phone/start';
import type { CredentialStore } from './contract';

/**
 * Entries lie encrypted in IndexedDB, under a key that the browser keeps and never hands out. They
 * are apart from localStorage, which holds the plain key-value entries.
 */
const DATABASE = 'credentials';
const KEYS = 'keys';
const ENTRIES = 'entries';

interface Entry {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

function done<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error('The credential storage failed'));
  });
}

async function open() {
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore(KEYS);
    request.result.createObjectStore(ENTRIES);
  };
  const database = await done(request);
  const store = (name: string, mode: IDBTransactionMode) =>
    database.transaction(name, mode).objectStore(name);

  let key = (await done(store(KEYS, 'readonly').get('key'))) as CryptoKey | undefined;
  if (!key) {
    key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ]);
    await done(store(KEYS, 'readwrite').put(key, 'key'));
  }
  const secret = key;

  const write = async (name: string, value: string) => {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      secret,
      new TextEncoder().encode(value),
    );
    await done(store(ENTRIES, 'readwrite').put({ iv, data } satisfies Entry, name));
  };

  const given = browserStart.credentials;
  if (given) {
    await done(store(ENTRIES, 'readwrite').clear());
    for (const [name, value] of Object.entries(given)) await write(name, value);
  }
  return { store, secret, write };
}

let opened: ReturnType<typeof open> | undefined;
const storage = () => (opened ??= open());

export const credentials: CredentialStore = {
  async get(key) {
    const { store, secret } = await storage();
    const entry = (await done(store(ENTRIES, 'readonly').get(key))) as Entry | undefined;
    if (!entry) return null;
    const plain = await crypto.subtle.decrypt(
      { name: 'AES-GCM', iv: entry.iv },
      secret,
      entry.data,
    );
    return new TextDecoder().decode(plain);
  },
  async set(key, value) {
    await (await storage()).write(key, value);
  },
  async remove(key) {
    const { store } = await storage();
    await done(store(ENTRIES, 'readwrite').delete(key));
  },
  async keys() {
    const { store } = await storage();
    return (await done(store(ENTRIES, 'readonly').getAllKeys())) as string[];
  },
  async clear() {
    const { store } = await storage();
    await done(store(ENTRIES, 'readwrite').clear());
  },
};
