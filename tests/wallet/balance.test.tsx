import { endFaults, fault } from '../harness/sandbox';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { beforeAll, expect, test, vi } from 'vitest';
import { tavioHttpClient } from '@/core/api';
import { getQueryClient } from '@/data';
import { ArtistStore } from '@/stores';
import { useAGWClient } from '@/wallet';
import { signIn } from './signIn';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>{children}</QueryClientProvider>
);
const select = (vunoTokenId: number) =>
  act(() => ArtistStore.setState({ currentArtistInfo: { vunoTokenId } as never }));

beforeAll(() => signIn('fan@tavio.test'));

test('the balance is unknown until the first read and after a failed one', async () => {
  const { result } = renderHook(useAGWClient, { wrapper });
  const balance = () => [
    result.current.vunoAmount,
    result.current.isVunoAmountFirstFetchingOrError,
  ];
  expect(balance()).toEqual([0, false]);

  await select(1);
  await waitFor(() => expect(balance()).toEqual([0, true]));
  await waitFor(() => expect(balance()).toEqual([1200, false]), { timeout: 5000 });

  const readAgain = () => act(() => getQueryClient().refetchQueries({ queryKey: ['vuno'] }));
  await fault({ path: '/chain/rpc', status: 503 });
  await readAgain();
  await waitFor(() => expect(balance()).toEqual([1200, true]));

  await endFaults();
  await readAgain();
  await waitFor(() => expect(balance()).toEqual([1200, false]));
  await select(0);
  expect(balance()).toEqual([0, false]);
});

test('a vote survives a refused gas request and ends in one of its callbacks', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  const { result } = renderHook(useAGWClient, { wrapper });
  const vunoAmountToSpend = 5;
  const { data } = await tavioHttpClient<{ voteData: string }>({
    url: '/bff/v3/solvane-poll/1/fabricate-vote',
    method: 'POST',
    data: { choiceId: 0, vunoAmount: vunoAmountToSpend },
  });
  const outcomes: string[] = [];
  const vote = (voteData: string) =>
    result.current.handleVoteSolvane({
      vunoTokenId: 1,
      vunoAmountToSpend,
      voteData,
      onSuccess: () => outcomes.push('success'),
      onFail: () => outcomes.push('failure'),
    });

  await fault({ path: '/bff/v3/gas-station', status: 400, times: 1 });
  await act(() => vote(data.voteData));
  // The contract takes a vote once.
  await act(() => vote(data.voteData));
  expect(outcomes).toEqual(['success', 'failure']);
});
