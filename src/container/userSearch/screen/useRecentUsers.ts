/*
 * Reads the stored lists, suspending until they are there, and gives out the selected artist's one
 * with ways to add, remove and clear.
 */
import {
  ASYNC_STORAGE_KEY,
  parseStoredJson,
  useGetAsyncStorageDataWithSuspense,
  useUpdateAsyncStorageJson,
} from '@/core/storage';
import { useCurrentArtistId } from '@/data';
import type { Me } from '@/domain/user';
import { toRecentUsers, withoutUsers, withUser, type RecentUsers } from './recentUsers';

/** Whom the fan opened from the search, for the selected artist. The phone keeps them. */
export function useRecentUsers() {
  const artistId = useCurrentArtistId();
  const { data: stored } = useGetAsyncStorageDataWithSuspense(ASYNC_STORAGE_KEY.RecentSearchUsers);
  const { mutate } = useUpdateAsyncStorageJson<unknown>(ASYNC_STORAGE_KEY.RecentSearchUsers, {});
  // Works on the value that the mutation hands over, not on the list drawn last, so a change
  // builds on what is stored by then. It is normalised first, as it may still be a bare list.
  const change = (next: (recents: RecentUsers) => RecentUsers | undefined) =>
    mutate((current: unknown) => next(toRecentUsers(current, artistId)));

  return {
    recentUsers: toRecentUsers(parseStoredJson<unknown>(stored, {}), artistId)[artistId] ?? [],
    add: (user: Me) => change((recents) => withUser(recents, artistId, user)),
    remove: (userId: number) =>
      change((recents) => withoutUsers(recents, artistId, ({ id }) => id === userId)),
    removeAll: () => change((recents) => withoutUsers(recents, artistId)),
  };
}
