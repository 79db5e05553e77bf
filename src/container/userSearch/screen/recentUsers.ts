import type { Me } from '@/domain/user';

/** The users whom a fan opened from the search, newest first, by artist. */
export type RecentUsers = Readonly<Record<string, readonly Me[]>>;

const MOST_KEPT = 10;

/** What the stored value holds. An older version kept one list, which goes to the artist in view. */
export function toRecentUsers(stored: unknown, artistId: string): RecentUsers {
  if (Array.isArray(stored)) return { [artistId]: stored };
  return typeof stored === 'object' && stored !== null ? (stored as RecentUsers) : {};
}

/** An artist's list without the users to leave out. The artist goes with the last of them. */
export function withoutUsers(
  recents: RecentUsers,
  artistId: string,
  isLeftOut: (user: Me) => boolean = () => true,
): RecentUsers | undefined {
  const { [artistId]: users = [], ...others } = recents;
  const left = users.filter((user) => !isLeftOut(user));
  const changed = left.length > 0 ? { ...others, [artistId]: left } : others;
  return Object.keys(changed).length > 0 ? changed : undefined;
}

/** The user comes first in the artist's list, and the oldest one makes room. */
export function withUser(recents: RecentUsers, artistId: string, user: Me): RecentUsers {
  const others = (recents[artistId] ?? []).filter(({ id }) => id !== user.id);
  return { ...recents, [artistId]: [user, ...others].slice(0, MOST_KEPT) };
}
