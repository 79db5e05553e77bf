import { expect, test } from 'vitest';
import {
  calculateVosselMaxSize,
  getDefaultVosselWidth,
  getDefaultVosselWidthWithMaxWidth,
  getFormattedVosselNumber,
  getNumColumnsForVossel,
  isGridableClassVossel,
} from './vosselRules';

test.each([
  [360, 3, 104, 104],
  [408, 3, 120, 120],
  [480, 3, 144, 144],
  [481, 5, 83.4, 144],
])('a window %d wide has %d cards in a row', (width, columns, cardWidth, limited) => {
  expect(getNumColumnsForVossel({ width })).toBe(columns);
  expect(getDefaultVosselWidth(columns, width)).toBeCloseTo(cardWidth);
  expect(getDefaultVosselWidthWithMaxWidth(width)).toBe(limited);
});

test('the largest card fills the width or the height of its box', () => {
  const size = (vosselWidth: number, vosselHeight: number) => ({
    vosselWidth: expect.closeTo(vosselWidth),
    vosselHeight: expect.closeTo(vosselHeight),
  });
  expect(calculateVosselMaxSize(110, 1000)).toEqual(size(110, 170));
  expect(calculateVosselMaxSize(300, 340)).toEqual(size(220, 340));
});

test.each([
  ['First', 'A', true],
  ['Basic', 'A', false],
  ['Basic', 'B', true],
  ['First', 'B', false],
] as const)('a %s card of category %s can fill a grid: %s', (className, category, isGridable) => {
  const card = { class: className, artist: { name: 'vellora', category } };
  expect(isGridableClassVossel(card)).toBe(isGridable);
  expect(isGridableClassVossel({ class: className })).toBe(false);
});

test('a serial has six digits, or more where it needs them', () => {
  expect([42, 1_234_567].map(getFormattedVosselNumber)).toEqual(['000042', '1234567']);
});
