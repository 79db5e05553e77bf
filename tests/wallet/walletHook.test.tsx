import { endFaults, fault } from '../harness/sandbox';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { beforeAll, expect, test, vi } from 'vitest';
import { getQueryClient } from '@/data';
import { ArtistStore } from '@/stores';
import { TransactionOutcomeUnknownError, useAGWClient } from '@/wallet';
import { signIn } from './signIn';
import { fabricateVote, giveCard } from './spending';

// The chain is asked again at once.
vi.mock('@/utils/wait', () => ({ wait: () => Promise.resolve() }));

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
  await waitFor(() => expect(balance()).toEqual([1200, false]));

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
  const outcomes: string[] = [];
  const cast = (vote: Awaited<ReturnType<typeof fabricateVote>>) =>
    act(() =>
      result.current.handleVoteSolvane({
        ...vote,
        onSuccess: () => outcomes.push('success'),
        onFail: () => outcomes.push('failure'),
        onOutcomeUnknown: () => outcomes.push('unknown'),
      }),
    );

  await fault({ path: '/bff/v3/gas-station', status: 400, times: 1 });
  const vote = await fabricateVote(5);
  await cast(vote);
  // The contract takes a vote once.
  await cast(vote);

  const send = globalThis.fetch;
  vi.spyOn(globalThis, 'fetch').mockImplementation((url, init) =>
    String(init?.body).includes('"eth_sendRawTransaction"')
      ? Promise.reject(new TypeError('Network failed'))
      : send(url, init),
  );
  await cast(await fabricateVote(5));
  expect(outcomes).toEqual(['success', 'failure', 'unknown']);

  const vosselTokenId = await giveCard('fan@tavio.test');
  const card = { vosselTokenId, toAddress: `0x${'aa'.repeat(20)}` };
  await expect(result.current.handleSendVossel(card)).rejects.toBeInstanceOf(
    TransactionOutcomeUnknownError,
  );
});
