import { act, cleanup, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CountDownTimer } from './index';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const shown = () => screen.getByRole('timer').textContent;
const pass = (milliseconds: number) => act(() => void vi.advanceTimersByTime(milliseconds));

test.each([
  [3725, '01H : 02M : 05S', '01H : 02M : 04S'],
  [3725.6, '01H : 02M : 05S', '01H : 02M : 04S'],
  [60, '00H : 01M : 00S', '00H : 00M : 59S'],
  [360005, '100H : 00M : 05S', '100H : 00M : 04S'],
  [0.4, '00H : 00M : 00S', '00H : 00M : 00S'],
])('%d seconds', (startTime, first, second) => {
  render(<CountDownTimer startTime={startTime} />);
  expect(shown()).toBe(first);
  pass(1000);
  expect(shown()).toBe(second);
});

test('the count is right again after the timers stood still', () => {
  render(<CountDownTimer startTime={100} timeLabelForMinute="" />);
  pass(1000);
  vi.setSystemTime(Date.now() + 50_000);
  pass(1000);
  expect(shown()).toBe('00H : 00 : 48S');
  pass(1000);
  expect(shown()).toBe('00H : 00 : 47S');
});
