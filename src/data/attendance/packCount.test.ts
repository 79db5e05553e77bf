import { expect, test, vi } from 'vitest';
import { awaitPackCount, takeUpPackCount } from './packCount';

test('a pack is not awaited for longer when the phone’s clock was ahead', async () => {
  vi.useFakeTimers();
  awaitPackCount('vellora');
  vi.setSystemTime(Date.now() - 24 * 60 * 60 * 1000);
  expect(await takeUpPackCount('vellora')).toBe(true);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await takeUpPackCount('vellora')).toBe(false);
  vi.useRealTimers();
});
