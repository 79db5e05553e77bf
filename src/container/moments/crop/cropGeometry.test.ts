/*
 * Checks that a covering box fits the card exactly along its tighter side, and that placements are
 * pulled back into the room left over.
 */
import { expect, test } from 'vitest';
import { coveringBox, keepCovering, LIVE_SCREENSHOT_RATIO } from './cropGeometry';

const CARD_HEIGHT = 17 / 11;

test.each([
  ['an upright broadcast', LIVE_SCREENSHOT_RATIO, 1, 1 / LIVE_SCREENSHOT_RATIO],
  ['a broadcast on its side', 16 / 9, (CARD_HEIGHT * 16) / 9, CARD_HEIGHT],
])('the picture of %s covers the card and keeps its shape', (_, ratio, width, height) => {
  expect(coveringBox(ratio)).toEqual({ width, height });
});

test('a picture moves no further than it covers the card', () => {
  const box = coveringBox(LIVE_SCREENSHOT_RATIO);
  const far = { translateX: 9, translateY: -9 };
  // The box is 1 wide and 1.778 high, so at scale 1 there is no room sideways and (1.778 - 1.545)
  // / 2 = 0.116 each way in height.
  const untouched = keepCovering({ ...far, scale: 1 }, box);
  expect(untouched.translateX).toBe(0);
  expect(untouched.translateY).toBeCloseTo(-0.116, 3);

  const enlarged = keepCovering({ ...far, scale: 2 }, box);
  expect(enlarged.translateX).toBe(0.5);
  // Once it is smaller again, it has less room.
  expect(keepCovering({ ...enlarged, scale: 0.4 }, box)).toEqual(untouched);
});
