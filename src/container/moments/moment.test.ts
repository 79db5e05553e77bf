/*
 * Checks that the time is read from a cropped screenshot's file name.
 */
import { expect, test } from 'vitest';
import { timestampOf } from './moment';

test('a moment bears the time at which its screenshot was taken', () => {
  // Months count from zero, so 11 is December.
  const time = new Date(2026, 11, 24, 21, 5, 9, 7);
  expect(timestampOf(`file:///cache/cropped_live_screenshot_${time.getTime()}.png`)).toBe(
    '2026-12-24 21:05:09.007',
  );
});
