import { control } from '../harness/sandbox';
import { createPublicClient, http, type Address } from 'viem';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { BuildConfig, HostConfig } from '@/core/config';
import { getQueryClient } from '@/data';
import { crashReporting } from '@/platform/crashReporting';
import { login } from '@/platform/login';
import type { LoginState } from '@/platform/login/contract';
import { simulatedPhone } from '@/platform/phone/simulatedPhone';
import { VosselV1__factory } from '@/wallet/contracts';
import { findReceipt } from '@/wallet/onchain/receipt';
import { sendVossel } from '@/wallet/onchain/sendVossel';
import { voteSolvane } from '@/wallet/onchain/voteSolvane';
import type { Wallet } from '@/wallet/onchain/wallet';
import { linkedWalletOf, walletOf } from '../../sandbox/chain/accounts';
import { gasStation } from '../../sandbox/chain/sponsorship';
import type { LoggedRequest } from '../../sandbox/http/requestLog';
import { intercept, lost, revert } from './intercept';
import { renewToken, signIn } from './signIn';
import { fabricateVote, giveCard } from './spending';

// The app's own wallet code against a server and a chain that check what they get.

const EMAIL = 'fan@tavio.test';
const fan = walletOf(EMAIL);
const collector = walletOf('collector@tavio.test');
const linked = linkedWalletOf(EMAIL);

beforeAll(() => signIn(EMAIL));

let seen = 0;
beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  seen = (await control<LoggedRequest[]>('GET', 'requests')).length;
});
afterEach(() => vi.restoreAllMocks());

/** How many signatures the wallet was asked for during this test. */
async function signatures() {
  const requests = await control<LoggedRequest[]>('GET', `requests?since=${seen}`);
  return requests.filter(({ body }) => JSON.stringify(body)?.includes('eth_sign')).length;
}

const embedded: Wallet = { isWalletLinked: false, getGasData: async () => gasStation };

async function ownerOf(tokenId: number) {
  const client = createPublicClient({ transport: http(HostConfig.ABSTRACT_TEST_RPC_URL) });
  const contract = VosselV1__factory.connect(
    BuildConfig.VOSSEL_CONTRACT_ADDRESS as Address,
    client,
  );
  return (await contract.read.ownerOf([BigInt(tokenId)])).toLowerCase();
}

/** Sends a new card, or the given one. */
async function send(toAddress: string, wallet = embedded, tokenId?: number) {
  const vosselTokenId = tokenId ?? (await giveCard(EMAIL));
  await sendVossel({ vosselTokenId, toAddress }, wallet);
  return vosselTokenId;
}

test('a sent card belongs to the other person, and every list of cards is read again', async () => {
  const queryFn = vi.fn().mockResolvedValue([]);
  const queryKey = ['vossel', 'vossel-summaries', 'list', { artistId: 'vellora' }];
  await getQueryClient().fetchQuery({ queryKey, queryFn });

  expect(await ownerOf(await send(collector.address))).toBe(collector.address);
  await vi.waitFor(() => expect(queryFn).toHaveBeenCalledTimes(2));
});

test('two cards sent at once both arrive', async () => {
  const sent = await Promise.all([send(collector.address), send(collector.address)]);
  expect(await Promise.all(sent.map(ownerOf))).toEqual([collector.address, collector.address]);
});

test('an access token that is renewed on the way serves the rest of the transaction', async () => {
  const renewing = {
    ...embedded,
    getGasData: async () => {
      await control('POST', 'tokens/expire', {});
      await renewToken(EMAIL);
      return gasStation;
    },
  };
  expect(await ownerOf(await send(collector.address, renewing))).toBe(collector.address);
});

test.each([
  ['the answer got lost', (ask: () => Promise<Response>) => ask().then(lost)],
  ['it was delivered twice', (ask: () => Promise<Response>) => ask().then(ask)],
])('a card whose transaction went through counts as sent though %s', async (_, answer) => {
  intercept('eth_sendRawTransaction', answer);
  expect(await ownerOf(await send(collector.address))).toBe(collector.address);
});

test('a chain that says nothing is asked again, and one that denies a transaction only so often', async () => {
  const hash = `0x${'12'.repeat(32)}` as const;
  const answers = vi.fn((ask: () => Promise<Response>) => ask());
  intercept('eth_getTransactionReceipt', answers.mockImplementationOnce(lost));
  expect(await findReceipt(hash, { confirmations: 1n, answers: 2 })).toBeUndefined();
  expect(answers).toHaveBeenCalledTimes(3);
});

test('a reverted transaction is a failure', async () => {
  intercept('eth_getTransactionReceipt', revert);
  const log = vi.spyOn(crashReporting, 'log');
  await expect(send(collector.address)).rejects.toThrow('Transaction status is reverted');
  expect(log.mock.calls.flat()).toEqual([
    'Transaction status is reverted',
    'Error waiting for transaction receipt:Error: Transaction status is reverted',
    'handleSendVossel Error in agwClient: Error: Transaction status is reverted',
  ]);
  expect(await voteSolvane(await fabricateVote(5), embedded)).toBe(false);
});

test('a linked wallet signs for its own cards', async () => {
  const tokenId = await send(linked.address);

  const opening = vi.spyOn(window, 'open').mockReturnValue(null);
  const answer = login.crossAppLogin('provider');
  await vi.waitFor(() => expect(opening).toHaveBeenCalled());
  const page = new URL(simulatedPhone.opened.at(-1)!);
  const consent = { request: page.searchParams.get('request'), email: EMAIL };
  await fetch(new URL('cross-app-consent', page), {
    method: 'POST',
    body: JSON.stringify(consent),
  });
  await answer;
  await send(fan.address, { ...embedded, isWalletLinked: true }, tokenId);
  expect(await ownerOf(tokenId)).toBe(fan.address);
  await signIn(EMAIL);
});

test('a card that may not move and a vote that the contract refuses are never signed', async () => {
  const welcomeCard = 10_001;
  await expect(send(collector.address, embedded, welcomeCard)).rejects.toThrow(
    'VosselNotTransferable',
  );
  const vote = { vunoTokenId: 1, vunoAmountToSpend: 5, voteData: '0x' };
  await expect(voteSolvane(vote, embedded)).rejects.toThrow('empty calldata');
  expect(await signatures()).toBe(0);
  expect(await ownerOf(welcomeCard)).toBe(fan.address);
});

const noClient = 'failed to get agwClient';
const noGas = 'failed to getGasPriceAndPaymasterInput';
const signedOut = { user: null, wallets: [] };
test.each<[string, Partial<Wallet>, Partial<LoginState>, string]>([
  ['a signed-in user', {}, signedOut, noClient],
  ['a wallet', {}, { wallets: [] }, noClient],
  ['the linked account', { isWalletLinked: true }, {}, noClient],
  ['a fee', { getGasData: async () => ({ ...gasStation, standard: undefined }) }, {}, noGas],
  ['paymaster input', { getGasData: async () => ({ standard: '25' }) }, {}, noGas],
])('without %s a card stays and a vote fails', async (_, change, loginState, reason) => {
  const before = login.state.getState();
  login.state.setState(loginState);
  const wallet = { ...embedded, ...change };
  await expect(send(collector.address, wallet)).rejects.toThrow(reason);
  const vote = { vunoTokenId: 1, vunoAmountToSpend: 5, voteData: '0x' };
  expect(await voteSolvane(vote, wallet)).toBe(false);
  expect(await signatures()).toBe(0);
  login.state.setState(before);
});
