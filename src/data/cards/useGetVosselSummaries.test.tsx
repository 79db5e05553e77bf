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
};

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
  tavioHttpClient: (async (request) => ({
    data: answer(request as never),
  })) as typeof tavioHttpClient,
}));

test('cards stay until those of another filter are there, which are looked for page by page', async () => {
  ArtistStore.setState({ currentArtistInfo: { id: 'vellora' } as Artist });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={getQueryClient()}>
      <Suspense>{children}</Suspense>
    </QueryClientProvider>
  );
  const { result, rerender } = renderHook(
    (params: VosselSummariesParams) =>
      useGetVosselSummaries(params, VosselSummariesSelectMode.LENTICULAR),
    { wrapper, initialProps: { memberIds: [1] } },
  );
  const ids = () => result.current.data.map(({ collectionId }) => collectionId);
  await waitFor(() => expect(ids()).toEqual(['free']));

  rerender({ memberIds: [2] });
  expect([result.current.isChanging, ids()]).toEqual([true, ['free']]);
  await waitFor(() => expect(ids()).toEqual(['next']));
  expect(result.current.isChanging).toBe(false);
});
