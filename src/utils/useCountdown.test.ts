import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useCountdown } from './useCountdown';

const HOUR = 3_600_000;

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

test('counts down, and says once that the time has come', () => {
  const onComplete = vi.fn();
  const endTime = new Date(Date.now() + 100 * HOUR);
  const { result, rerender } = renderHook(useCountdown, {
    initialProps: { endTime, onComplete },
  });
  expect(result.current.formattedTime).toBe('100:00:00');

  act(() => void vi.advanceTimersByTime(95 * HOUR - 9000));
  expect(result.current).toMatchObject({ formattedTime: '05:00:09', isComplete: false });

  act(() => void vi.advanceTimersByTime(6 * HOUR));
  expect(result.current).toMatchObject({ formattedTime: '00:00:00', isComplete: true });
  expect(onComplete).toHaveBeenCalledTimes(1);

  rerender({ endTime: new Date(Date.now() + 1000), onComplete });
  expect(result.current.isComplete).toBe(false);
  act(() => void vi.advanceTimersByTime(1000));
  expect(onComplete).toHaveBeenCalledTimes(2);
});

test('a time that is over, or none, is complete at once', () => {
  const onComplete = vi.fn();
  renderHook(() => useCountdown({ endTime: new Date(Date.now() - 1), onComplete }));
  renderHook(() => useCountdown({ onComplete }));
  expect(onComplete).toHaveBeenCalledTimes(2);
  expect(vi.getTimerCount()).toBe(0);
});
