/*
 * Pins the card's first place and the choice of layout to worked numbers.
 */
import { expect, test } from 'vitest';
import { getCameraLayoutConfig, getInitialTransform } from './dimensions';

// In the second row the image is 135 / 375 × 390 = 140.4 wide, so x is 390 − 140.4 = 249.6. The
// rotation is −13 degrees in radians.
test.each([
  [375, 375, 240, 110.91],
  [390, 520, 249.6, 194.24],
  [375, 500, 240, 194.24],
])('in a frame of %d × %d a new card lies at %d, %d', (width, height, x, y) => {
  expect(getInitialTransform({ width, height })).toEqual({
    translateX: expect.closeTo(x),
    translateY: expect.closeTo(y),
    scale: 1,
    rotation: expect.closeTo(-0.22689, 5),
  });
});

const phone = { screenWidth: 390, screenHeight: 844, topInset: 47, bottomInset: 34 };

// At 9:16 a frame 390 wide is 693.3 high. Insets and buttons leave at most 844 − 47 − 34 − 80 =
// 683, so only that row changes.
test.each([
  [1, false, false],
  [0.75, false, false],
  [0.5625, false, true],
])('with the ratio %d the frame fills the height: %s, and the buttons lie on it: %s', (...row) => {
  const [cameraRatio, isFrameWide, isRowWide] = row;
  const buttons = { includeBottomInsets: true, additionalOffset: 80 };
  expect([
    getCameraLayoutConfig({ ...phone, cameraRatio }).isWideScreen,
    getCameraLayoutConfig({ ...phone, cameraRatio, ...buttons }).isWideScreen,
  ]).toEqual([isFrameWide, isRowWide]);
});
