import { keepPreviousData, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { Suspense, type PropsWithChildren } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { Artist } from '@/domain/artist';
import { ArtistStore } from '@/stores';
import {
  getQueryClient,
  invalidateQueriesByIncludes,
  useArtistSuspenseInfiniteQuery,
  useArtistSuspenseQuery,
  useRefreshControl,
} from '../index';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>
    <Suspense>{children}</Suspense>
  </QueryClientProvider>
);
const select = (id: string) => ArtistStore.setState({ currentArtistInfo: { id } as Artist });
const english = { 'accept-language': 'en' };

beforeEach(() => {
  getQueryClient().clear();
  select('vellora');
});

test('reads belong to the selected artist, whatever the caller says', async () => {
  const read = vi.fn(async (params: { artistId?: string; sort?: string }) => ({ data: params }));
  const { result } = renderHook(
    () =>
      useArtistSuspenseQuery({
        queryKey: ({ artistId, sort }) => ['cards', artistId, sort],
        queryFnController: read,
        params: { artistId: 'another', sort: 'new' } as { sort: string },
      }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.data).toEqual({ artistId: 'vellora', sort: 'new' }));
  expect(read).toHaveBeenLastCalledWith({ artistId: 'vellora', sort: 'new' }, english);

  await act(async () => select('ondrel'));
  await waitFor(() => expect(result.current.data.artistId).toBe('ondrel'));
  expect(getQueryClient().getQueryData(['cards', 'vellora', 'new'])).toBeDefined();
});

test('a request may leave the artist out, while its answer is kept for the artist', async () => {
  const read = vi.fn(async (params: { size?: number }) => ({ data: params }));
  const { result } = renderHook(
    () =>
      useArtistSuspenseQuery({
        queryKey: ({ artistId }) => ['ranks', artistId],
        queryFnController: read,
        params: { size: 3 },
        hasArtistIdQuery: false,
        staleTime: undefined,
      }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.data).toEqual({ size: 3 }));
  expect(getQueryClient().getQueryData(['ranks', 'vellora'])).toEqual({ size: 3 });
  // An option that is passed as undefined leaves the cache's default.
  expect(result.current.isStale).toBe(false);
});

test('a list grows page by page and stays on screen while another one loads', async () => {
  const read = vi.fn(async (params: { skip?: number; kind: string }) => ({
    data: params.kind === 'slow' ? await new Promise<string[]>(() => {}) : [params.kind, 'more'],
  }));
  const { result, rerender } = renderHook(
    ({ kind }) =>
      useArtistSuspenseInfiniteQuery({
        queryKey: (params) => ['products', params],
        queryFnController: read,
        params: { kind, skip: 7 },
        initialPageParam: 0,
        nextPageParamName: 'skip',
        itemsOf: (page) => page,
        getNextPageParam: (_, pages) => pages.flat().length,
        select: ({ pages }) => pages.flat(),
        placeholderData: keepPreviousData,
      }),
    { wrapper, initialProps: { kind: 'quick' } },
  );
  await waitFor(() => expect(result.current.data).toHaveLength(2));
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.data).toHaveLength(4));
  expect(read.mock.calls.map(([params]) => params.skip)).toEqual([0, 2]);

  rerender({ kind: 'slow' });
  expect(result.current).toMatchObject({ isPlaceholderData: true, data: { length: 4 } });
});

test('without a selected artist the screen fails instead of waiting', () => {
  ArtistStore.setState({ currentArtistInfo: undefined });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const useRead = () =>
    useArtistSuspenseQuery({ queryKey: () => ['x'], queryFnController: async () => ({ data: 1 }) });
  expect(() => renderHook(useRead, { wrapper })).toThrow('currentArtistInfo is not found');
  vi.restoreAllMocks();
});

test('a refresh ends when everything is fetched, or with the first failure', async () => {
  const refetchFunctions = [vi.fn(async () => {}), vi.fn().mockRejectedValue(new Error('offline'))];
  const { result } = renderHook(() => useRefreshControl({ refetchFunctions }));
  let refreshing: Promise<void>;
  act(() => void (refreshing = result.current.handleRefresh()));
  expect(result.current.isRefreshing).toBe(true);
  await act(() => refreshing);
  expect(result.current.isRefreshing).toBe(false);
  refetchFunctions.forEach((refetch) => expect(refetch).toHaveBeenCalledOnce());
});

test.each([
  { queryKeys: [['room-posts', 42, 'detail']], stale: [['room-posts', 'detail', 42]] },
  { queryKeys: [['detail', '42']], stale: [['room-posts', 'detail', '42']] },
  {
    queryKeys: ['list', 'detail'],
    stale: [
      ['room-posts', 'detail', 42],
      ['room-posts', 'detail', '42'],
      ['room-posts', 'list', 42],
    ],
  },
  { queryKeys: [[{ artistId: 'vellora' }]], stale: [] },
  { queryKeys: [], stale: [] },
])('marks the queries stale that hold all parts of $queryKeys', async ({ queryKeys, stale }) => {
  const client = getQueryClient();
  const keys = [
    ['room-posts', 'detail', 42],
    ['room-posts', 'detail', '42'],
    ['room-posts', 'list', 42],
    ['cards', { artistId: 'vellora' }],
  ];
  keys.forEach((key) => client.setQueryData(key, 1));
  await invalidateQueriesByIncludes({ queryKeys });
  expect(keys.filter((key) => client.getQueryState(key)?.isInvalidated)).toEqual(stale);
});
