/*
 * Checks that entries are grouped by local day and that an unreadable timestamp is dropped.
 */
import { expect, test } from 'vitest';
import { groupByDate } from './groupByDate';

/**
 * Built from local time, so the days hold in any time zone. Months count from 0: 2 is March.
 */
const at = (...time: [number, number, number, number, number]) => ({
  timestamp: new Date(...time).toISOString(),
});

test('entries stand below their day on this device’s calendar, in the server’s order', () => {
  const early = at(2025, 2, 5, 0, 10);
  const late = at(2025, 2, 4, 23, 30);
  const noon = at(2025, 2, 4, 12, 0);
  expect(groupByDate([early, late, { timestamp: 'soon' }, noon], 'timestamp')).toEqual([
    { title: '25.03.05', data: [early] },
    { title: '25.03.04', data: [late, noon] },
  ]);
});
