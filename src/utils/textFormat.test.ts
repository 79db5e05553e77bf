import { expect, test } from 'vitest';
import { getAcceptLanguage } from './acceptLanguage';
import {
  formatBigNumbers,
  formatBigNumbersOver100K,
  formatBigNumbersWithDecimal,
  formatNumbersOnlyWithComma,
  getOrdinal,
} from './numberFormat';
import { sanitizeNicknameInput } from './sanitizeNicknameInput';

test.each([
  [-5, '-', '-5', '-5'],
  [0, '0', '0', '0'],
  [9_999, '9,999', '9,999', '9,999'],
  [12_345, '12k', '12.3K', '12,345'],
  [99_950, '99k', '100K', '99,950'],
  [123_456, '123k', '123.5K', '123.5K'],
  [999_999, '999k', '1000K', '1000K'],
  [1_000_000, '1M', '1M', '1M'],
  [1_999_999, '1M', '2M', '2M'],
  [2_500_000_000, '2B', '2.5B', '2.5B'],
])('%d is abbreviated as %s, %s and %s', (value, whole, decimal, over100K) => {
  expect(formatBigNumbers(value)).toBe(whole);
  expect(formatBigNumbersWithDecimal(value)).toBe(decimal);
  expect(formatBigNumbersOver100K(value)).toBe(over100K);
});

test('groups of three digits leave the decimals alone', () => {
  expect(formatBigNumbersWithDecimal(-1234.5678)).toBe('-1,234.5678');
  expect(formatNumbersOnlyWithComma(1234567.1234)).toBe('1,234,567.123');
});

test('English ordinals', () => {
  const suffixes = [0, 1, 2, 3, 4, 11, 12, 13, 21, 22, 101, 111].map(getOrdinal);
  expect(suffixes.join()).toBe('th,st,nd,rd,th,th,th,th,st,nd,st,th');
});

test('the accept-language value', () => {
  expect(['zh_TW', 'zh_cn', 'EN', 'en_US', 'ko', 'fr'].map(getAcceptLanguage)).toEqual([
    'zh-tw',
    'zh-cn',
    'en',
    'en',
    'ko',
    'en',
  ]);
});

test.each([
  ['Hello World!', 'HelloWorld'],
  ['user_01é', 'user01'],
  ['한글 닉네임ㅋㅋ', '한글닉네임ㅋㅋ'],
  ['星さくらカナ・ー😀', '星さくらカナ・ー'],
  ['ＡＢ', ''],
])('the nickname input "%s" becomes "%s"', (typed, kept) => {
  expect(sanitizeNicknameInput(typed)).toBe(kept);
});
