import {
  queryOptions,
  useMutation,
  useQuery,
  useQueryClient,
  useSuspenseQuery,
} from '@tanstack/react-query';
import { AppLogger } from '@/core/logger';
import { keyValue } from '@/platform/keyValue';
import { parseStoredJson } from './storedJson';

// Without it, reads and writes would wait for the network.
const networkMode = 'always';

export const storageQuery = (key: string) =>
  queryOptions({
    queryKey: ['ASYNC_STORAGE', key],
    queryFn: () => keyValue.get(key),
    networkMode,
  });

/** The text stored under the key, null when there is none. */
export const useGetAsyncStorageData = (key: string) => useQuery(storageQuery(key));

export const useGetAsyncStorageDataWithSuspense = (key: string) =>
  useSuspenseQuery(storageQuery(key));

function useStorageWrite<Input>(key: string, toText: (input: Input) => Promise<string> | string) {
  const client = useQueryClient();
  const { queryKey } = storageQuery(key);
  return useMutation({
    mutationKey: queryKey,
    networkMode,
    // Writes of one key run one after the other.
    scope: { id: queryKey.join() },
    mutationFn: async (input: Input) => keyValue.set(key, await toText(input)),
    onSuccess: () => client.invalidateQueries({ queryKey, refetchType: 'all' }),
    onError: (error) => AppLogger.error(error),
  });
}

/** Stores a text, after which every screen that reads the key shows it. */
export const useSetAsyncStorageData = (key: string) =>
  useStorageWrite(key, (value: string) => value);

/**
 * Changes a stored record or list. Each change starts from what the one before has stored, so two at
 * once don't lose one another. A change that gives undefined leaves the empty text.
 */
export const useUpdateAsyncStorageJson = <Value>(key: string, missing: Value) =>
  useStorageWrite(key, async (change: (current: Value) => Value | undefined) => {
    const current = parseStoredJson(await keyValue.get(key), missing);
    return JSON.stringify(change(current)) ?? '';
  });
