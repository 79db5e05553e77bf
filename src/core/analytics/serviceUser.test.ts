import { expect, test } from 'vitest';
import { ageOf } from './serviceUser';

test.each([
  ['2000-06-15', new Date(2026, 5, 14), 25],
  ['2000-06-15', new Date(2026, 5, 15), 26],
  ['2000-12-01', new Date(2026, 5, 15), 25],
  ['2000-01-31', new Date(2026, 5, 15), 26],
  ['2004-02-29', new Date(2026, 1, 28), 21],
])('somebody born on %s has on %s the age %s', (birth, now, age) => {
  expect(ageOf(birth, now)).toBe(age);
});
