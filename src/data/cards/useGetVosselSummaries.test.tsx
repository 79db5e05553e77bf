import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { Suspense, type PropsWithChildren } from 'react';
import { expect, test, vi } from 'vitest';
import type { tavioHttpClient } from '@/core/api';
import type { Artist } from '@/domain/artist';
import { VosselSummariesSelectMode, type VosselSummariesParams } from '@/domain/cards';
import { ArtistStore } from '@/stores';
import { getQueryClient } from '../queryClient';
import { useGetVosselSummaries } from './useGetVosselSummaries';

/** One collection a page, by member: its id, and what its only copy is paired with. */
const cards: Record<number, [id: string, pairedWith: number][]> = {
  1: [['free', 0]],
  2: [
    ['paired', 7],
    ['next', 0],
  ],
  3: [
    ['one', 7],
    ['other', 7],
    ['last', 0],
  ],
};

/** Fails once. */
const failing = vi.hoisted(() => ({ page: 0 }));

const answer = ({ params }: { params: { memberIds: number[]; page: number } }) => {
  const owned = cards[params.memberIds[0]!]!;
  const [collectionId, lenticularPairTokenId] = owned[params.page - 1]!;
  const inventory = { vosselId: 1, acquiredAt: '2026-01-01T00:00:00Z', lenticularPairTokenId };
  const collection = { collectionId, artist: {}, favoritedAt: null };
  const vossels = [{ inventory, metadata: { vosselNo: 1 } }];
  return { collectionCount: owned.length, collections: [{ collection, vossels, count: 1 }] };
};

vi.mock('@/core/api', async (importOriginal) => ({
  ...(await importOriginal<object>()),
  tavioHttpClient: (async (request) => {
    const { page } = request.params as { page: number };
    if (page === failing.page) {
      failing.page = 0;
      throw new Error('No answer');
    }
    return { data: answer(request as never) };
  }) as typeof tavioHttpClient,
}));

function lookForPartners(initialProps: VosselSummariesParams) {
  ArtistStore.setState({ currentArtistInfo: { id: 'vellora' } as Artist });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={getQueryClient()}>
      <Suspense>{children}</Suspense>
    </QueryClientProvider>
  );
  const { result, ...hook } = renderHook(
    (params: VosselSummariesParams) =>
      useGetVosselSummaries(params, VosselSummariesSelectMode.LENTICULAR),
    { wrapper, initialProps },
  );
  const ids = () => result.current.data.map(({ collectionId }) => collectionId);
  return { ...hook, result, ids };
}

test('cards stay until those of another filter are there, which are looked for page by page', async () => {
  const { result, rerender, ids } = lookForPartners({ memberIds: [1] });
  await waitFor(() => expect(ids()).toEqual(['free']));

  rerender({ memberIds: [2] });
  expect([result.current.isChanging, ids()]).toEqual([true, ['free']]);
  await waitFor(() => expect(ids()).toEqual(['next']));
  expect(result.current.isChanging).toBe(false);
});

test('cards are looked for on, also when a page fails, and from pages that are old', async () => {
  failing.page = 2;
  const first = lookForPartners({ memberIds: [3] });
  await waitFor(() => expect(first.result.current.isChanging).toBe(true));
  expect(first.ids()).toEqual([]);
  first.unmount();

  failing.page = 3;
  await getQueryClient().invalidateQueries();
  const { result, ids } = lookForPartners({ memberIds: [3] });
  await waitFor(() => expect(ids()).toEqual(['last']), { timeout: 5000 });
  expect(result.current.isChanging).toBe(false);
});
