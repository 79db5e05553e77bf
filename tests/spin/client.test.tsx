/*
 * Checks the hook that completes a spin against the running sandbox, without any page. Each test
 * starts from a reset sandbox and a fresh token, reads the id of the waiting round and hands it to
 * pick. The outcome is judged by the answer, by the number of cards the fan owns and by the number
 * of requests that were sent.
 */
import { control, countRequests, endFaults, fault } from '../harness/sandbox';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { AxiosError } from 'axios';
import type { PropsWithChildren } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getQueryClient, serverCodeOf } from '@/data';
import { usePostSpinComplete, wasPickedBefore } from '@/data/spin';
import { ErrorBoundary } from '@/design-system/components/failure';
import { getVossel } from '@/domain/cards';
import { spinApi, type SpinId, type SpinResult } from '@/domain/spin';
import { renewToken } from '../wallet/signIn';

const COMPLETE = '/bff/v3/spin/complete';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>
    <ErrorBoundary fallback={() => null}>{children}</ErrorBoundary>
  </QueryClientProvider>
);
const waitingRound = async () => (await spinApi.getSpinStatus('ondrel')).data.inProgressSpinId!;

/** The answer to picking a card of the round, or the failure. */
async function pick(index: number, spinId: SpinId) {
  const { mutateAsync } = renderHook(usePostSpinComplete, { wrapper }).result.current;
  // A failure is returned instead of thrown, so a test can inspect either result. It arrives only
  // after the hook has used up its own retries.
  return act(() => mutateAsync({ index, spinId }).catch((failure: AxiosError) => failure));
}

async function countCards() {
  const params = { artist: 'ondrel', start_after: '0', limit: 100 };
  return (await getVossel().vosselControllerGetMyVossels(params)).data.vossels.length;
}

beforeEach(async () => {
  // One millisecond between retries keeps the test of the locked pick short, which runs through
  // fifteen of them.
  getQueryClient().setDefaultOptions({ mutations: { retryDelay: 1 } });
  await control('POST', 'reset');
  await renewToken('fan@tavio.test');
});
afterEach(endFaults);

test('a pick brings the card of its position, in the season of the one that was given', async () => {
  await control('POST', 'spin', { outcome: 'Special' });
  const before = await countCards();
  const answer = await pick(5, await waitingRound());
  const { data } = answer as { data: SpinResult };
  expect(data).toHaveLength(16);
  // The index sent is also the index in the answer: 5 was picked, so data[5] is the card that the
  // fan receives.
  expect(data[5]).toMatchObject({
    class: 'Special',
    season: 'Harbor01',
    artist: { name: 'ondrel', category: 'B' },
  });
  expect(await countCards()).toBe(before + 1);
  expect(await waitingRound()).toBeUndefined();
});

test('a failed spin brings no card', async () => {
  await control('POST', 'spin', { outcome: 'Fail' });
  const before = await countCards();
  // The picked position holds null when the spin has failed, although the request itself succeeds.
  expect(await pick(0, await waitingRound())).toHaveProperty('data.0', null);
  expect(await countCards()).toBe(before);
});

test('a pick whose answer got lost is known as one that was made before', async () => {
  await fault({ path: COMPLETE, lose: true, times: 1 });
  const failure = await pick(0, await waitingRound());
  // The first request did complete the round, so the retry is refused. wasPickedBefore is what
  // tells this refusal from a real failure.
  expect(serverCodeOf(failure)).toBe('SPIN_ALREADY_SELECTED');
  expect(wasPickedBefore(failure)).toBe(true);
});

test('a locked pick is asked for again, but not for ever', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const spinId = await waitingRound();
  const locked = { path: COMPLETE, status: 409, code: 'CONCURRENT_REQUEST_LOCKED' };
  // Five locked answers and the sixth that succeeds make 6 requests.
  await fault({ ...locked, times: 5 });
  expect(await pick(0, spinId)).toHaveProperty('status', 200);
  expect(await countRequests(COMPLETE)).toBe(6);
  // Now the lock never ends: one request and ten retries make 11 more, 17 in all. That the round
  // is already complete doesn't matter, since the fault answers with its 409 each time.
  await fault(locked);
  expect(await pick(0, spinId)).toHaveProperty('status', 409);
  expect(await countRequests(COMPLETE)).toBe(6 + 11);
});
