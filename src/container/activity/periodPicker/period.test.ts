/*
 * Checks the month arithmetic of the period picker against fixed bounds, so that no result depends
 * on today's date. One pair of bounds spans three years. The other lies within a single year,
 * which shows that the current year starts in January even for an account created in April.
 */
import { expect, test } from 'vitest';
import { getPeriodString, monthsOf, moveWithin, yearsWithin } from './period';

const bounds = { created: { year: 2023, month: 3 }, current: { year: 2025, month: 6 } };
const thisYear = { created: { year: 2025, month: 4 }, current: { year: 2025, month: 6 } };

test('the months since the account was created can be chosen', () => {
  expect(yearsWithin(bounds)).toEqual([2023, 2024, 2025]);
  expect(monthsOf(2023, bounds)).toEqual([3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
  expect(monthsOf(2024, bounds)).toHaveLength(12);
  expect(monthsOf(2025, bounds)).toEqual([1, 2, 3, 4, 5, 6]);
  expect(yearsWithin(thisYear)).toEqual([2025]);
  expect(monthsOf(2025, thisYear)).toEqual([1, 2, 3, 4, 5, 6]);
});

test('another year moves the month to the nearest one that it offers', () => {
  // November lies past June, the last month offered in 2025: min(max(11, 1), 6) gives 6.
  expect(moveWithin({ year: 2025, month: 11 }, bounds).month).toBe(6);
  expect(moveWithin({ year: 2023, month: 2 }, bounds).month).toBe(3);
  expect(moveWithin({ year: 2024, month: 11 }, bounds).month).toBe(11);
});

test('a month is written as the language does', () => {
  const january = { year: 2025, month: 1 };
  expect(getPeriodString(january, 'en')).toBe('Jan 2025');
  expect(getPeriodString(january, 'zh-tw')).toBe('2025.01');
});
