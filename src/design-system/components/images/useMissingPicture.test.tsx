import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import { Image } from 'expo-image';
import type { ComponentProps, PropsWithChildren } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useMissingPicture } from './useMissingPicture';

let isInFront: boolean;
let comeBack: () => void;
const page = {
  isFocused: () => isInFront,
  addListener: (_: string, listener: () => void) => {
    comeBack = listener;
    return () => undefined;
  },
} as unknown as ComponentProps<typeof NavigationContext>['value'];

const ask = vi.spyOn(Image, 'prefetch');
async function pass(seconds: number) {
  // React draws after each of them.
  for (let second = 0; second < seconds; second += 1)
    await act(() => vi.advanceTimersByTimeAsync(1000));
}

function fail(isInView = true) {
  const hook = renderHook((seen: boolean) => useMissingPicture('/card.webp', seen), {
    initialProps: isInView,
    wrapper: ({ children }: PropsWithChildren) => (
      <NavigationContext value={page}>{children}</NavigationContext>
    ),
  });
  act(() => hook.result.current.onError());
  return hook;
}

beforeEach(() => {
  vi.useFakeTimers();
  isInFront = true;
  ask.mockReset().mockResolvedValue(false);
});
afterEach(() => vi.useRealTimers());

test('a picture that failed is asked for, ever more rarely, until it is there', async () => {
  const { result } = fail();
  await pass(2);
  expect(ask).not.toHaveBeenCalled();
  await pass(60);
  expect(ask.mock.calls.length).toBeGreaterThan(2);
  expect(ask.mock.calls.length).toBeLessThan(8);
  expect(result.current).toMatchObject({ isMissing: true, foundAt: undefined });

  ask.mockResolvedValue(true);
  await pass(31);
  expect(result.current).toMatchObject({ isMissing: false, foundAt: expect.any(Number) });
  ask.mockClear();
  await pass(60);
  expect(ask).not.toHaveBeenCalled();
});

test('out of view it waits, and is asked for as soon as it comes into view', async () => {
  const { rerender } = fail(false);
  await pass(60);
  expect(ask).not.toHaveBeenCalled();
  rerender(true);
  await pass(1);
  expect(ask).toHaveBeenCalledOnce();
});

test('behind another page it waits for the way back', async () => {
  isInFront = false;
  fail();
  await pass(60);
  expect(ask).not.toHaveBeenCalled();
  isInFront = true;
  await act(async () => comeBack());
  expect(ask).toHaveBeenCalledOnce();
});
