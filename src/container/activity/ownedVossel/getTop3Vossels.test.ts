/*
 * Checks which counts are kept and when the rest is summed up as Others.
 */
import { expect, test } from 'vitest';
import { getTop3Vossels } from './getTop3Vossels';

// From 10, 8, 5, 3, 2 the last two make Others 5; two trailing zeros sum to 0 and add no entry.
test.each([
  { counts: [], shown: [] },
  { counts: [2, 9, 0], shown: [2, 9, 0] },
  { counts: [10, 8, 5, 3, 2], shown: [10, 8, 5, 'Others 5'] },
  { counts: [4, 2, 1, 0, 0], shown: [4, 2, 1] },
])('of groups with $counts cards the chart shows $shown', ({ counts, shown }) => {
  const groups = counts.map((count, index) => ({
    name: `Season ${index}`,
    count,
    profileImage: '',
    color: '#fff',
  }));
  const top = getTop3Vossels(groups);
  expect(top.map(({ name, count }) => (name === 'Others' ? `Others ${count}` : count))).toEqual(
    shown,
  );
});
