/*
 * Runs whole spin rounds through the app's hooks, in which a card is sent away on the chain and a
 * pick is received for it. The rule behind the tests is that a fan ends up with the card or a
 * pick, whatever breaks on the way. A test gives the fan a new card, disturbs one step, lets spin
 * run until the status settles, and may then call comeBackLater to let recovery finish the round.
 * holdings asks both the chain and the server for what is left. Since the tests share one
 * signed-in fan, the hooks around them clear away notes, faults and waiting picks.
 */
import { control, countRequests, endFaults, fault } from '../harness/sandbox';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { openSpinRounds } from '@/container/spin/round/openSpinRounds';
import { usePrepareSpinRound } from '@/container/spin/round/usePrepareSpinRound';
import { useRecoverSpinRounds } from '@/container/spin/round/useRecoverSpinRounds';
import { ASYNC_STORAGE_KEY } from '@/core/storage';
import { getQueryClient } from '@/data';
import type { Vossel } from '@/domain/cards';
import { getPoint, totalOf } from '@/domain/points';
import { spinApi } from '@/domain/spin';
import { keyValue } from '@/platform/keyValue';
import { ArtistStore } from '@/stores';
import { readCardOwner } from '@/wallet';
import { walletOf } from '../../sandbox/chain/accounts';
import { intercept, lost, revert } from '../wallet/intercept';
import { signIn } from '../wallet/signIn';
import { giveCard } from '../wallet/spending';

// The chain is asked ten times as often.
vi.mock('@/utils/wait', () => ({
  wait: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 10)),
}));

const FAN = 'fan@tavio.test';
const SPIN = '/bff/v3/spin';
const PRE_SIGN = `${SPIN}/pre-sign`;
const ABORT = `${SPIN}/abort`;
const RELAY = 'eth_sendRawTransaction';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>{children}</QueryClientProvider>
);
const onCardGone = vi.fn();
/**
 * Both hooks are rendered as one screen, as starting and recovering are used side by side. Several
 * screens share one query client.
 */
const openScreen = () =>
  renderHook(() => ({ ...usePrepareSpinRound({ onCardGone }), ...useRecoverSpinRounds() }), {
    wrapper,
  });
type Screen = ReturnType<typeof openScreen>;

/**
 * Only the token id is filled in; the cast hides that the other fields of a card are absent.
 */
const newCard = async () => ({ tokenId: await giveCard(FAN) }) as Vossel;
const pointsOfFan = async () =>
  totalOf((await getPoint().pointControllerGetPoint({ artistId: 'vellora' })).data);
const waitingRound = async () => (await spinApi.getSpinStatus('vellora')).data.inProgressSpinId;

/** Runs a round to its end, and gives the status at which it stopped. */
async function spin({ result }: Screen, card: Vossel, confirmed = true) {
  // The round is started but not awaited here; its progress shows in the status alone. An error is
  // unwrapped, so callers find its step directly on the result, while a success comes back as the
  // status itself.
  act(() => result.current.prepareSpinRound(card, confirmed));
  await waitFor(() => expect(result.current.status.type).not.toBe('loading'), { timeout: 18_000 });
  const { status } = result.current;
  return status.type === 'error' ? status.error : status;
}

/** What the fan has of the round: the card that they gave, or a pick in its place. */
async function holdings({ tokenId }: Vossel) {
  // An empty list would mean that the fan has lost the card for nothing. Both entries together are
  // possible when the pick belongs to another card.
  const isOwn = (await readCardOwner(tokenId)) === walletOf(FAN).address;
  return [isOwn && 'card', (await waitingRound()) && 'pick'].filter(Boolean);
}

/** When everything works again and the fan comes back to the page. */
async function comeBackLater() {
  // Restoring the mocks ends the disturbances of the network, but also the silence of the console,
  // which is why that is set up again.
  vi.restoreAllMocks();
  silence();
  await endFaults();
  // The real function has to be kept before it is replaced, or the replacement would call itself
  // without end.
  const now = Date.now;
  // Four minutes ahead is past the three for which a card with an unknown fate is left alone, so
  // recovery may act on it.
  vi.spyOn(Date, 'now').mockImplementation(() => now() + 4 * 60_000);
  const { result } = openScreen();
  await act(() => result.current.recoverSpinRounds());
}

function silence() {
  for (const level of ['log', 'warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue();
}

beforeAll(() => signIn(FAN));
beforeEach(async () => {
  silence();
  getQueryClient().setDefaultOptions({ mutations: { retryDelay: 1 } });
  ArtistStore.setState({ currentArtistInfo: { id: 'vellora', vunoTokenId: 1 } as never });
  await control('POST', 'spin', { to: FAN, tickets: 3 });
  // A round noted by an earlier test would otherwise be picked up by the recovery of this one.
  await keyValue.remove(ASYNC_STORAGE_KEY.OpenSpinRounds);
});
afterEach(async () => {
  vi.restoreAllMocks();
  await endFaults();
  // A pick that is left over would count as a holding of the next test, so it is used up here.
  // This needs the server, hence the faults end first.
  const spinId = await waitingRound();
  if (spinId) await spinApi.postSpinComplete({ spinId, index: 0 });
});

const locked = { status: 409, code: 'CONCURRENT_REQUEST_LOCKED' };
/**
 * The match has to be exact because pre-sign and abort lie below the same path and would be
 * disturbed too.
 */
const atSpin = (disturbance: object) => fault({ path: SPIN, exact: true, ...disturbance });

// Each row names a disturbance, the step at which the round stops or "success", and what the fan
// holds after recovery. Stopping at "spin" still leaves a pick: the card has gone by then, and
// coming back later completes the round.
test.each<[what: string, disturb: () => unknown, stop: string, left: 'card' | 'pick']>([
  ['nothing', () => undefined, 'success', 'pick'],
  ['no answer to pre-sign', () => fault({ path: PRE_SIGN, drop: true }), 'pre-sign', 'card'],
  [
    'pre-sign’s first answer',
    () => fault({ path: PRE_SIGN, lose: true, times: 1 }),
    'success',
    'pick',
  ],
  ['a refusal of pre-sign', () => fault({ path: PRE_SIGN, status: 400 }), 'pre-sign', 'card'],
  ['no gas', () => fault({ path: '/bff/v3/gas-station', status: 400 }), 'transfer', 'card'],
  [
    'the relay’s refusal',
    () => intercept(RELAY, async () => new Response('', { status: 403 })),
    'transfer',
    'card',
  ],
  ['a transaction that never arrives', () => intercept(RELAY, lost), 'transfer', 'card'],
  [
    'a transaction that arrives twice',
    () => intercept(RELAY, (ask) => ask().then(ask)),
    'success',
    'pick',
  ],
  [
    'a receipt that is wrong',
    () => intercept('eth_getTransactionReceipt', revert),
    'success',
    'pick',
  ],
  [
    'a refused abort',
    () =>
      Promise.all([
        fault({ path: '/bff/v3/gas-station', status: 400 }),
        fault({ path: ABORT, status: 503 }),
      ]),
    'transfer',
    'card',
  ],
  ['no answer to spin', () => atSpin({ drop: true }), 'spin', 'pick'],
  ['a broken server at spin', () => atSpin({ status: 503 }), 'spin', 'pick'],
  ['a refusal of spin', () => atSpin({ status: 400, code: 'BAD_REQUEST' }), 'spin', 'pick'],
  ['a lock at spin', () => atSpin(locked), 'spin', 'pick'],
  ['spin’s first answer', () => atSpin({ lose: true, times: 1 }), 'success', 'pick'],
])(
  'a round that meets %s leaves the fan with the card or a pick',
  async (_, disturb, stop, left) => {
    const card = await newCard();
    // The disturbance starts after the card was given, so that it meets the round and not the
    // preparation.
    await disturb();
    const end = await spin(openScreen(), card);
    expect('step' in end ? end.step : end.type).toBe(stop);
    await comeBackLater();
    expect(await holdings(card)).toEqual([left]);
    // A finished round must leave no note behind, or it would be recovered again at the next
    // start.
    expect(await openSpinRounds.own()).toEqual([]);
  },
);

test('two presses at once send one card, and start one round', async () => {
  const before = await countRequests(PRE_SIGN);
  const screen = openScreen();
  const [card, other] = [await newCard(), await newCard()];
  // The press for the other card comes first and its round is under way when spin presses for this
  // one. The second press is ignored, so this card stays and the pick stems from the other.
  act(() => screen.result.current.prepareSpinRound(other, true));
  expect(await spin(screen, card)).toMatchObject({ type: 'success' });
  expect(await holdings(card)).toEqual(['card', 'pick']);
  expect(await countRequests(PRE_SIGN)).toBe(before + 1);
});

test('nothing is sent before the fan has agreed, now or for good', async () => {
  const card = await newCard();
  const before = await countRequests(PRE_SIGN);
  expect(await spin(openScreen(), card, false)).toMatchObject({ step: 'confirm' });
  expect(await countRequests(PRE_SIGN)).toBe(before);

  // The stored answer replaces the confirmation, so the same call with false now runs through. It
  // is removed at the end because beforeEach doesn't clear this key.
  await keyValue.set(ASYNC_STORAGE_KEY.IsSpinVosselSendDialogDoNotShow, 'true');
  expect(await spin(openScreen(), card, false)).toMatchObject({ type: 'success' });
  await keyValue.remove(ASYNC_STORAGE_KEY.IsSpinVosselSendDialogDoNotShow);
});

test('a round goes on when its screen is closed, and the next screen shows how it ends', async () => {
  const card = await newCard();
  const first = openScreen();
  act(() => first.result.current.prepareSpinRound(card, true));
  first.unmount();
  const { result } = openScreen();
  // The new screen knows the round and its card at once, so the status can't live in the screen
  // that was closed.
  expect(result.current.status).toMatchObject({ type: 'loading', selectedVossel: card });
  await waitFor(() => expect(result.current.status.type).toBe('success'));
  expect(await holdings(card)).toEqual(['pick']);
});

test.each([
  ['gets no answer', lost],
  ['meets a gateway that gives up', async () => new Response('', { status: 408 })],
])(
  'a card whose sending %s is left alone for three minutes, also over a sign-out',
  async (_, end) => {
    const card = await newCard();
    intercept(RELAY, end);
    const aborted = await countRequests(ABORT);
    // Without a clear answer the app can't know whether the transaction still arrives, so it
    // doesn't claim that the card has stayed.
    expect(await spin(openScreen(), card)).toMatchObject({
      step: 'transfer',
      hasCardStayed: false,
    });
    const { result } = openScreen();
    // Recovery right away must not abort: the card could still leave, and the fan would have given
    // it for nothing.
    await act(() => result.current.recoverSpinRounds());
    expect(await countRequests(ABORT)).toBe(aborted);

    // Clearing the store plays the sign-out. The single abort afterwards shows that the round is
    // remembered all the same.
    await keyValue.clear();
    await comeBackLater();
    expect(await countRequests(ABORT)).toBe(aborted + 1);
  },
);

test('a phone that can’t note the round sends no card', async () => {
  const card = await newCard();
  vi.spyOn(keyValue, 'set').mockRejectedValue(new Error('disk full'));
  // The note has to be written before the card is sent. When that fails the round stops at the
  // transfer, and here it is certain that the card has stayed.
  expect(await spin(openScreen(), card)).toMatchObject({ step: 'transfer', hasCardStayed: true });
  expect(await holdings(card)).toEqual(['card']);
});

test.each([
  ['Fail', 0],
  ['First', 300],
])('a spin without a ticket that ends with “%s” costs %i points', async (outcome, price) => {
  await control('POST', 'spin', { to: FAN, tickets: 0, outcome });
  const before = await pointsOfFan();
  expect(await spin(openScreen(), await newCard())).toMatchObject({ type: 'success' });
  await spinApi.postSpinComplete({ spinId: (await waitingRound())!, index: 0 });
  // Compared after the pick is complete, as the price depends on the outcome: a failed spin takes
  // 0 points and "First" takes 300.
  expect(before - (await pointsOfFan())).toBe(price);
});
