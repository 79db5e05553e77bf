/*
 * Checks the pure functions behind the recent users: how odd stored values are read, the order and
 * the limit after an addition, and what is left after a removal.
 */
import { expect, test } from 'vitest';
import type { Me } from '@/domain/user';
import { toRecentUsers, withoutUsers, withUser } from './recentUsers';

const users = (...ids: number[]) => ids.map((id) => ({ id }) as Me);

// A bare list lands under 'vellora', the artist passed in; null and plain text read as no recents.
test.each([
  { stored: null, recents: {} },
  { stored: 'text', recents: {} },
  { stored: { ondrel: users(1) }, recents: { ondrel: users(1) } },
  { stored: users(1, 2), recents: { vellora: users(1, 2) } },
])('reads $stored', ({ stored, recents }) => {
  expect(toRecentUsers(stored, 'vellora')).toEqual(recents);
});

test('an opened user comes first, once, and pushes the oldest of ten out', () => {
  const recents = { vellora: users(1, 2, 3, 4, 5, 6, 7, 8, 9, 10), ondrel: users(7) };
  const [third, eleventh] = users(3, 11) as [Me, Me];
  // User 3 moves to the front and the list still holds ten, so nobody falls out.
  expect(withUser(recents, 'vellora', third).vellora).toEqual(users(3, 1, 2, 4, 5, 6, 7, 8, 9, 10));
  // User 11 is new: eleven entries are cut to ten, and user 10 goes.
  expect(withUser(recents, 'vellora', eleventh)).toEqual({
    vellora: users(11, 1, 2, 3, 4, 5, 6, 7, 8, 9),
    ondrel: users(7),
  });
});

test('an artist without users goes, and nothing is left after the last one', () => {
  const recents = { vellora: users(1, 2), ondrel: users(7) };
  expect(withoutUsers(recents, 'vellora', ({ id }) => id === 1)).toEqual({
    vellora: users(2),
    ondrel: users(7),
  });
  // Without a predicate, the default leaves everyone out.
  expect(withoutUsers(recents, 'vellora')).toEqual({ ondrel: users(7) });
  expect(withoutUsers({ vellora: users(1) }, 'vellora', ({ id }) => id === 1)).toBeUndefined();
});
