/*
 * Checks how a flat run of badges becomes headings and padded rows, and when a type may be called
 * empty. Rows are turned into short strings and lists of ids, which keeps the expectations
 * readable.
 */
import { expect, test } from 'vitest';
import type { Badge } from '@/domain/badges';
import { toBadgeRows } from './badgeRows';

const badges = (badgeType: string, ...ids: number[]) =>
  ids.map((id) => ({ id, badgeType }) as Badge);

/** "Ranking" for a heading, "Event!" for one that is empty, and the ids of a row. */
const drawn = (...list: Parameters<typeof toBadgeRows>) =>
  toBadgeRows(...list).map((row) =>
    row.kind === 'heading'
      ? row.title + (row.isEmpty ? '!' : '')
      : row.badges.map((badge) => badge?.id ?? 0),
  );

// The "Lost" badge has no such type in the list, so it is not drawn, yet it counts towards the
// six.
test('badges stand under their type, three in a row, in the order of the server', () => {
  const mixed = [...badges('Ranking', 9, 4, 7, 1), ...badges('Essential', 3), ...badges('Lost', 8)];
  expect(drawn(['Essential', 'Ranking'], mixed, 6)).toEqual([
    'Essential',
    [3, 0, 0],
    'Ranking',
    [9, 4, 7],
    [1, 0, 0],
  ]);
});

// With two of three badges read, the third may still be an Event; with three of three it cannot
// be.
test('a type is empty only when nothing more can come', () => {
  expect(drawn(['Event'], badges('Ranking', 1, 2), 3)).toEqual(['Event']);
  expect(drawn(['Event'], badges('Ranking', 1, 2, 3), 3)).toEqual(['Event!']);
  expect(drawn(['Event'], [], 0)).toEqual(['Event!']);
});
