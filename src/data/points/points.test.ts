import { expect, test } from 'vitest';
import { totalOf } from '@/domain/points';
import { isReleased } from './usePointUIVisibility';

test.each([
  ['2.17.0', false],
  ['2.18.0', true],
  ['2.19.0', true],
  ['2.18', true],
  ['', true],
  [null, true],
])('with version %s deployed, 2.18.0 shows points: %s', (deployed, isShown) => {
  expect(isReleased('2.18.0', deployed)).toBe(isShown);
});

test('a balance without one of its parts counts as none', () => {
  expect(totalOf({ balance: 1_200, freeBalance: 34 })).toBe(1_234);
  expect(totalOf({ balance: 1_200 })).toBe(0);
});
