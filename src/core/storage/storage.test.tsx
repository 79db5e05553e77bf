import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { keyValue } from '@/platform/keyValue';
import {
  getLocalAsyncStorageData,
  setLocalAsyncStorageData,
  useGetAsyncStorageData,
  useSetAsyncStorageData,
  useUpdateAsyncStorageJson,
} from './index';

const KEY = 'A_KEY';

beforeEach(() => keyValue.clear());

function renderWithCache<Result>(hook: () => Result) {
  const client = new QueryClient({
    defaultOptions: { queries: { staleTime: Infinity, retry: false } },
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  return renderHook(hook, { wrapper }).result;
}

test('the plain read and write never fail', async () => {
  await setLocalAsyncStorageData(KEY, 'true');
  expect(await getLocalAsyncStorageData(KEY)).toBe('true');
  expect(await getLocalAsyncStorageData('ANOTHER_KEY')).toBeNull();

  const full = new DOMException('full', 'QuotaExceededError');
  const storage = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw full;
  });
  await setLocalAsyncStorageData(KEY, 'false');
  storage.mockRestore();
  expect(await getLocalAsyncStorageData(KEY)).toBe('true');
});

test('a written flag shows at once wherever it is read, without a network', async () => {
  onlineManager.setOnline(false);
  const result = renderWithCache(() => ({
    read: useGetAsyncStorageData(KEY),
    write: useSetAsyncStorageData(KEY),
  }));
  await waitFor(() => expect(result.current.read.data).toBeNull());
  act(() => result.current.write.mutate('true'));
  await waitFor(() => expect(result.current.read.data).toBe('true'));
  onlineManager.setOnline(true);
});

test('changes of a stored list don’t lose one another', async () => {
  await keyValue.set(KEY, 'no JSON');
  const result = renderWithCache(() => useUpdateAsyncStorageJson<number[]>(KEY, []));
  await act(() =>
    Promise.all([1, 2, 3].map((n) => result.current.mutateAsync((list) => [...list, n]))),
  );
  expect(await keyValue.get(KEY)).toBe('[1,2,3]');
  await act(() => result.current.mutateAsync(() => undefined));
  expect(await keyValue.get(KEY)).toBe('');
});
