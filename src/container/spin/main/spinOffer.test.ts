import { expect, test } from 'vitest';
import { spinOffer, titleOf } from './spinOffer';

const means = { tickets: 0, points: 500, price: 300, isPointUIVisible: true };

test.each([
  ['a ticket', { tickets: 1, points: 0 }, 'free', false, false],
  ['points', {}, 'paid', false, false],
  ['too few points', { points: 100 }, undefined, true, true],
  ['points that are hidden', { isPointUIVisible: false }, undefined, false, false],
  ['too few hidden points', { points: 0, isPointUIVisible: false }, undefined, true, false],
  ['nothing, while no spin is for sale', { points: 0, price: 0 }, undefined, false, false],
])('a fan with %s', (_, change, payment, isTooPoor, isWebShopOffered) => {
  expect(spinOffer({ ...means, ...change })).toEqual({ payment, isTooPoor, isWebShopOffered });
});

test.each([
  [true, { hasCard: true }, 'SPIN_MAIN_TITLE_DISABLED'],
  [false, { hasCard: false }, 'SPIN_MAIN_TITLE'],
  [false, { hasCard: true }, 'SPIN_MAIN_TITLE_SPIN_DISABLED_SEASON'],
  [false, { hasCard: true, season: { title: 'A', spinable: true } }, 'SPIN_MAIN_TITLE_SELECTED'],
])('too poor: %s, choice: %o, title: %s', (isTooPoor, choice, title) => {
  expect(titleOf(isTooPoor, choice)).toBe(title);
});
