import { expect, test } from 'vitest';
import { compareTouches, type TouchPoint } from './touches';
import { FULL_SIZE, restingZoom, zoomAfterDoubleTap, zoomBy } from './zoom';

const viewport = { width: 400, height: 800 };

test.each([
  {
    name: 'moved too far',
    zoom: { scale: 2, x: 350, y: -500 },
    rest: { scale: 2, x: 200, y: -400 },
  },
  { name: 'below full size', zoom: { scale: 0.6, x: 30, y: 4 }, rest: FULL_SIZE },
  { name: 'too large', zoom: { scale: 4, x: 0, y: 0 }, rest: { scale: 3, x: 0, y: 0 } },
  {
    name: 'a wide picture, still lower than the page',
    aspectRatio: 2,
    zoom: { scale: 2, x: 500, y: 90 },
    rest: { scale: 2, x: 200, y: 0 },
  },
  {
    name: 'a picture that has not loaded',
    aspectRatio: 0,
    zoom: { scale: 2, x: 50, y: 900 },
    rest: { scale: 2, x: 0, y: 400 },
  },
])('$name comes to rest', ({ zoom, rest, aspectRatio = 0.5 }) => {
  expect(restingZoom(zoom, viewport, aspectRatio)).toEqual(rest);
});

test('a double tap zooms in up to a scale of 1.63, and out above it', () => {
  const after = (scale: number) => zoomAfterDoubleTap({ scale, x: 9, y: 9 });
  expect(after(1.63)).toEqual({ scale: 2, x: 9, y: 9 });
  expect(after(1.64)).toEqual(FULL_SIZE);
});

const touch = (id: number, x: number, y = 0): TouchPoint => ({ id, x, y });

test('what lies between two fingers stays there as they spread', () => {
  const report = compareTouches([touch(1, 100), touch(2, 200)], [touch(1, 50), touch(2, 250)])!;
  const { scale, x } = zoomBy(FULL_SIZE, report, viewport)!;
  const spot = 150 - viewport.width / 2;
  expect([scale, spot * scale + x]).toEqual([2, spot]);
});

test.each([
  { name: 'the first frame', before: [], now: [touch(1, 5)], scaleChange: undefined },
  { name: 'a lifted finger', before: [touch(1, 0), touch(2, 9)], now: [touch(2, 9)] },
  {
    name: 'a finger that joins',
    before: [touch(1, 0)],
    now: [touch(1, 4), touch(2, 9)],
    scaleChange: 1,
  },
  {
    name: 'fingers on one spot',
    before: [touch(1, 7), touch(2, 7)],
    now: [touch(1, 6), touch(2, 8)],
    scaleChange: 1,
  },
])('$name changes the scale by $scaleChange', ({ before, now, scaleChange }) => {
  expect(compareTouches(before, now)?.scaleChange).toBe(scaleChange);
});
