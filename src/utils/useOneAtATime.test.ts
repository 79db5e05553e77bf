import { act, renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useOneAtATime } from './useOneAtATime';

test('an action runs once until it has ended, in success or failure', async () => {
  const runs: { resolve: () => void; reject: (failure: Error) => void }[] = [];
  const { result } = renderHook(() =>
    useOneAtATime(() => new Promise<void>((resolve, reject) => runs.push({ resolve, reject }))),
  );
  const isRunning = () => result.current[0];
  const press = () => result.current[1]();

  await act(async () => {
    void press();
    void press();
  });
  expect(runs).toHaveLength(1);
  expect(isRunning()).toBe(true);

  await act(async () => runs[0]!.resolve());
  expect(isRunning()).toBe(false);

  let failure: unknown;
  await act(async () => {
    press().catch((error: unknown) => (failure = error));
    runs[1]!.reject(new Error('refused'));
  });
  expect(failure).toEqual(new Error('refused'));
  await act(async () => void press());
  expect(runs).toHaveLength(3);
});
