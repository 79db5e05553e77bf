import { expect, test, vi } from 'vitest';
import { isPackUncounted, noteUncountedPack } from './uncountedPack';

test('a pack is not awaited for longer when the phone’s clock was ahead', async () => {
  vi.useFakeTimers();
  noteUncountedPack('vellora');
  vi.setSystemTime(Date.now() - 24 * 60 * 60 * 1000);
  expect(await isPackUncounted('vellora')).toBe(true);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await isPackUncounted('vellora')).toBe(false);
  vi.useRealTimers();
});
