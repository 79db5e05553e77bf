import { expect, test } from 'vitest';
import { currencyDisplayOf, discountOf, formatPrice } from './prices';

test.each([
  ['₩4,400', 'ko', '₩13,200.5'],
  ['US$4.99', 'en', 'US$13,200.5'],
  ['4.400\u00a0₫', 'en', '13,200.5 ₫'],
  ['4 400,00 kr', 'en', '13,200.5 kr'],
  ['4,400', 'zh_tw', '13,200.5'],
  // No language of the app, though the phone may have it.
  ['RM4.40', 'my', 'RM13,200.5'],
])('beside %s another price is written as %s readers know it: %s', (store, language, written) => {
  expect(formatPrice(13_200.5, currencyDisplayOf(store), language)).toBe(written);
});

test.each([
  [13_200, 11_000, 16],
  // A sum that a computer makes a little too small.
  [100, 71, 29],
  [1000, 991, 0],
  [4400, 4400, 0],
  [4400, 8800, 0],
  [0, 4400, 0],
  [4400, NaN, 0],
])('%d for %d is %d%% off', (originalPrice, discountPrice, percent) => {
  expect(discountOf({ originalPrice, discountPrice })).toBe(percent);
});
