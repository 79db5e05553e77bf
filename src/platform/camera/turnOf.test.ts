import { expect, test } from 'vitest';
import { turnOf } from './turnOf';

const wide = { width: 4000, height: 3000 };
const tall = { width: 3000, height: 4000 };

test.each([
  ['back', 'held upright', { ...wide, orientation: 6 }, 0],
  ['back', 'held upright, on a phone that turns the pixels itself', { ...tall, orientation: 1 }, 0],
  ['back', 'on its left side', { ...wide, orientation: 1 }, 90],
  ['back', 'on its right side', { ...wide, orientation: 3 }, -90],
  ['front', 'held upright', { ...wide, orientation: 8 }, 0],
  ['front', 'on its left side', { ...wide, orientation: 1 }, -90],
  ['front', 'on its right side', { ...wide, orientation: 3 }, 90],
  ['back', 'without a tag', tall, 0],
] as const)('the %s camera, %s', (facing, _, photo, turn) => {
  expect(turnOf(photo, facing)).toBe(turn);
});
