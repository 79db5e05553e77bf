import { expect, test } from 'vitest';
import { isOnSale } from './isOnSale';

const NOON = '2026-05-01T12:00:00Z';
const BEFORE = '2026-05-01T11:59:59.999Z';
// Later in the day, though its text comes first.
const AFTER = '2026-05-01T08:00:00.001-04:00';

test.each([
  [BEFORE, null, true],
  [BEFORE, AFTER, true],
  [NOON, null, false],
  [AFTER, null, false],
  [BEFORE, NOON, false],
  [BEFORE, BEFORE, false],
])('what opens at %s and closes at %s is on sale at noon: %s', (activeAt, closeAt, expected) => {
  expect(isOnSale({ activeAt, closeAt }, NOON)).toBe(expected);
});
