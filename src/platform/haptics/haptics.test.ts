import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  vibrateCustomPattern,
  vibrateCustomPatternUntilInteraction,
  type VibrationStep,
} from './index';

const pulses: number[] = [];

beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
  pulses.length = 0;
  Object.assign(navigator, { vibrate: () => pulses.push(Date.now()) });
});
afterEach(() => void vi.useRealTimers());

const steps = (...delays: number[]): VibrationStep[] =>
  delays.map((delay) => ({ type: 'impactHeavy', delay }));

test.each([
  { list: steps(200, 500, 700), repeatCount: 2, expected: [0, 200, 700, 1400, 1600, 2100] },
  { list: steps(400), repeatCount: undefined, expected: [0] },
  { list: steps(400, 800), repeatCount: -1, expected: [0, 400, 1200, 1600, 2400, 2800] },
  { list: steps(400), repeatCount: 0, expected: [] },
  { list: steps(400), repeatCount: -2, expected: [] },
  { list: [], repeatCount: -1, expected: [] },
])(
  '$list.length steps, $repeatCount times: pulses at $expected',
  ({ list, repeatCount, expected }) => {
    const pattern = vibrateCustomPattern(list, repeatCount);
    expect(pulses).toEqual(expected.slice(0, 1));
    vi.advanceTimersByTime(3000);
    pattern.abort();
    vi.advanceTimersByTime(3000);
    expect(pulses).toEqual(expected);
  },
);

test('a pattern plays until the user does something', () => {
  const onInteraction = vi.fn();
  const pattern = vibrateCustomPatternUntilInteraction(steps(50, 80), onInteraction);
  vi.advanceTimersByTime(320);
  expect(pulses).toEqual([0, 50, 150, 200, 300]);
  pattern.handleUserInteraction();
  vi.advanceTimersByTime(1000);
  expect(pulses).toHaveLength(5);
  expect(onInteraction).toHaveBeenCalledTimes(1);
});
