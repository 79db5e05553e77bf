/*
 * Checks that `withPin` compares ids as strings, so 12 and '12' are one collection: pinning again
 * keeps the older entry, and unpinning removes it.
 */
import { expect, test } from 'vitest';
import { withPin } from './pinedVosselList';

test('a collection is listed once, also beside older entries whose id is a number', () => {
  const [old, other] = [12, 'tide'].map((collectionId) => ({ collectionId, frontImage: 'a.webp' }));
  const again = { collectionId: '12', frontImage: 'b.webp' };
  expect(withPin([old!], other!, true)).toEqual([old, other]);
  expect(withPin([old!, other!], again, true)).toEqual([old, other]);
  expect(withPin([old!, other!], again, false)).toEqual([other]);
});
