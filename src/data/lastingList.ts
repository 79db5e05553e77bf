import { ASYNC_STORAGE_KEY, parseStoredJson, setLocalAsyncStorageData } from '@/core/storage';
import { tokenContainer } from '@/core/tokens';
import { keyValue } from '@/platform/keyValue';
import { LASTING } from '@/platform/keyValue/contract';
import { inOrder } from '@/utils/inOrder';

type Owned<Entry> = Entry & { owner: string | null };

const next = inOrder();

/** Fails with the storage: taken for an empty list, it would be replaced by one that owes nobody. */
async function read<Entry>(key: string): Promise<Owned<Entry>[]> {
  const kept = parseStoredJson<unknown>(await keyValue.get(key), []);
  return Array.isArray(kept) ? kept.filter(Boolean) : [];
}

const write = (key: string, entries: object[]) =>
  setLocalAsyncStorageData(key, JSON.stringify(entries));

/**
 * What this phone still has to do for its users, as a list that outlives the app and a sign-out. Damaged
 * entries, those that aren't whole, are left out: they must not keep anybody from going on.
 */
export function lastingList<Entry extends object>(
  key: string,
  isWhole: (entry: Partial<Entry>) => boolean,
) {
  const readWhole = async () => (await read<Entry>(key)).filter(isWhole);
  return {
    /** The entries of whoever is signed in, oldest first. */
    own: (): Promise<Entry[]> =>
      next(async () => {
        const user = await tokenContainer.loadOwner();
        return (await readWhole()).filter(({ owner }) => owner === user);
      }),

    /** Replaces everybody's entries by what the change makes of them. */
    change: (change: (all: Owned<Entry>[], user: string | null) => Owned<Entry>[]): Promise<void> =>
      next(async () => {
        const user = await tokenContainer.loadOwner();
        await write(key, change(await readWhole(), user));
      }),
  };
}

/** For a user who has deleted their account: nothing can be done for them any more. */
export const dropLastingEntries = (user: string): Promise<void> =>
  next(async () => {
    for (const key of Object.values(ASYNC_STORAGE_KEY)) {
      const all = key.startsWith(LASTING) ? await read(key) : [];
      const others = all.filter(({ owner }) => owner !== user);
      if (others.length < all.length) await write(key, others);
    }
  });
