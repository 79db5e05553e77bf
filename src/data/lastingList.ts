import {
  getLocalAsyncStorageData,
  parseStoredJson,
  setLocalAsyncStorageData,
} from '@/core/storage';
import { tokenContainer } from '@/core/tokens';
import { inOrder } from '@/utils/inOrder';

type Owned<Entry> = Entry & { owner: string | null };

/**
 * What this phone still has to do for its users, as a list that outlives the app and a sign-out. Damaged
 * entries, those that aren't whole, are left out: they must not keep anybody from going on.
 */
export function lastingList<Entry extends object>(
  key: string,
  isWhole: (entry: Partial<Entry>) => boolean,
) {
  const next = inOrder();
  async function read(): Promise<Owned<Entry>[]> {
    const kept = parseStoredJson<unknown>(await getLocalAsyncStorageData(key), []);
    return Array.isArray(kept) ? kept.filter((one) => one && isWhole(one)) : [];
  }
  return {
    /** The entries of whoever is signed in, oldest first. */
    own: (): Promise<Entry[]> =>
      next(async () => {
        const user = await tokenContainer.loadOwner();
        return (await read()).filter(({ owner }) => owner === user);
      }),

    /** Replaces everybody's entries by what the change makes of them. */
    change: (change: (all: Owned<Entry>[], user: string | null) => Owned<Entry>[]): Promise<void> =>
      next(async () => {
        const user = await tokenContainer.loadOwner();
        await setLocalAsyncStorageData(key, JSON.stringify(change(await read(), user)));
      }),
  };
}
