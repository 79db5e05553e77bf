import { expect, test } from 'vitest';
import { birthDateOf, isOldEnough, toFieldText } from './birthDate';

const now = new Date(2026, 2, 10, 0, 5);

test.each([
  ['260101', '2026-01-01'],
  ['270101', '1927-01-01'],
  ['000229', '2000-02-29'],
  ['050229', undefined],
  ['040431', undefined],
  ['04051', undefined],
])('%s is %s', (digits, birthDate) => {
  const [year = '', month = '', date = ''] = digits.match(/.{1,2}/g) ?? [];
  expect(birthDateOf({ year, month, date }, now)).toBe(birthDate);
});

test.each([
  ['2012-03-10', true],
  ['2012-03-11', false],
])('born on %s, old enough on 10 March 2026: %s', (birthDate, answer) => {
  expect(isOldEnough(birthDate, now)).toBe(answer);
});

test.each([
  ['00', 0, 12, '0'],
  ['13', 0, 12, '12'],
  ['07', 0, 12, '07'],
  ['5.', 0, 31, '5'],
  ['', 0, 31, ''],
  ['99', 0, undefined, '99'],
])('the field shows %j, limited to %s and %s, as %j', (text, min, max, shown) => {
  expect(toFieldText(text, min, max)).toBe(shown);
});
