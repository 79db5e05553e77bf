import { expect, test } from 'vitest';
import { offsetWithinWindow } from './crop';

const FAR = 1000;

test.each([
  [1, { x: 0, y: 91.36 }],
  [2, { x: 167.5, y: 350.23 }],
  // Fingers may press a card smaller than the window before they let go.
  [0.5, { x: 0, y: 0 }],
])('at scale %d the card can be dragged as far as its edges', (scale, limit) => {
  const [end, start] = [FAR, -FAR].map((by) => offsetWithinWindow({ x: by, y: by }, scale, 335));
  expect(end!.x).toBeCloseTo(limit.x, 1);
  expect(end!.y).toBeCloseTo(limit.y, 1);
  expect(start!.x).toBeCloseTo(-limit.x, 1);
  expect(start!.y).toBeCloseTo(-limit.y, 1);
});
