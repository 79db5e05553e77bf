import { server } from '../services/sandbox';
import { createPublicClient, http, type Address } from 'viem';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BuildConfig, HostConfig } from '@/core/config';
import { tokenContainer } from '@/core/tokens';
import { getQueryClient } from '@/data';
import { VosselV1__factory } from '@/wallet/contracts';
import { waitForReceipt } from '@/wallet/onchain/receipt';
import { sendVossel } from '@/wallet/onchain/sendVossel';
import { voteSolvane } from '@/wallet/onchain/voteSolvane';
import type { Wallet } from '@/wallet/onchain/wallet';
import { linkedWalletOf, walletOf, type Account } from '../../sandbox/chain/accounts';
import { gasStation } from '../../sandbox/chain/sponsorship';
import { walletMethods } from '../../sandbox/chain/wallet';

// The app's own wallet code against a server and a chain that check what they get.

const fan = walletOf('fan@tavio.test');
const collector = walletOf('collector@tavio.test');
const linked = linkedWalletOf('fan@tavio.test');

/** What the embedded wallet was asked. */
let asked: string[];
/** Cards that the fan can still send, so that no test depends on another's. */
const cards = Array.from({ length: 20 }, (_, at) => 10_010 + at);

afterEach(() => vi.restoreAllMocks());

const newToken = () => server.browserStart('fan@tavio.test').credentials!.USER_ACCESS_TOKEN!;

beforeEach(async () => {
  asked = [];
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  await tokenContainer.saveToken(newToken());
});

async function walletRequest(account: Account, method: string, params: unknown[]) {
  return (await walletMethods(account))[method]!(...params);
}

function walletFor(change: Partial<Wallet['login']> & Partial<Wallet> = {}): Wallet {
  const { isWalletLinked = false, getGasData = async () => gasStation, ...login } = change;
  return {
    isWalletLinked,
    getGasData,
    login: {
      user: { linkedAccounts: [] },
      wallets: [
        {
          address: fan.address,
          getProvider: async () => ({
            request({ method, params }) {
              asked.push(method);
              return walletRequest(fan, method, params as unknown[]);
            },
          }),
        },
      ],
      crossApp: {
        signMessage: () => Promise.reject(new Error('not asked here')),
        signTypedData: async (data, address) => {
          // The outside provider gets JSON, which knows no big integers.
          const typedData = JSON.stringify(data);
          const params = [address, typedData];
          const signature = await walletRequest(linked, 'eth_signTypedData_v4', params);
          return { signature: signature as string };
        },
      },
      ...login,
    },
  };
}

async function ownerOf(tokenId: number) {
  const client = createPublicClient({ transport: http(HostConfig.ABSTRACT_TEST_RPC_URL) });
  const contract = VosselV1__factory.connect(
    BuildConfig.VOSSEL_CONTRACT_ADDRESS as Address,
    client,
  );
  return (await contract.read.ownerOf([BigInt(tokenId)])).toLowerCase();
}

/** Lets the answer to one kind of JSON-RPC request be changed on its way back. */
function interceptAnswer(method: string, change: (answer: Response) => Promise<Response>) {
  const send = globalThis.fetch;
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    const answer = await send(url, init);
    return String(init?.body).includes(`"${method}"`) ? change(answer) : answer;
  });
}

const send = (toAddress: string, wallet = walletFor(), vosselTokenId = cards.pop()!) =>
  sendVossel({ vosselTokenId, toAddress }, wallet).then(() => vosselTokenId);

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
  const renewing = walletFor({
    getGasData: async () => {
      await fetch(`${server.url}/sandbox/tokens/expire`, { method: 'POST', body: '{}' });
      await tokenContainer.saveToken(newToken());
      return gasStation;
    },
  });
  expect(await ownerOf(await send(collector.address, renewing))).toBe(collector.address);
});

test('a card whose transaction went through counts as sent though the answer got lost', async () => {
  interceptAnswer('eth_sendRawTransaction', () => Promise.reject(new TypeError('Network failed')));
  expect(await ownerOf(await send(collector.address))).toBe(collector.address);
});

test('a reverted transaction is a failure, and one without a receipt has no known outcome', async () => {
  interceptAnswer('eth_getTransactionReceipt', async (answer) =>
    Response.json(JSON.parse((await answer.text()).replace('"status":"0x1"', '"status":"0x0"'))),
  );
  await expect(send(collector.address)).rejects.toThrow('Transaction status is reverted');

  const hash = `0x${'12'.repeat(32)}` as const;
  await expect(waitForReceipt(hash, { confirmations: 1n, tries: 2 })).rejects.toMatchObject({
    name: 'TransactionOutcomeUnknownError',
    hash,
  });
});

test('a linked wallet signs for its own cards', async () => {
  const tokenId = await send(linked.address);
  const account = { type: 'cross_app', embeddedWallets: [{ address: linked.address }] };
  const wallet = walletFor({
    isWalletLinked: true,
    user: { linkedAccounts: [{ type: 'email' }, account] },
    wallets: [],
  });
  await send(fan.address, wallet, tokenId);
  expect(await ownerOf(tokenId)).toBe(fan.address);
});

test('a card that may not move and a vote that the contract refuses are never signed', async () => {
  const welcomeCard = 10_001;
  await expect(send(collector.address, walletFor(), welcomeCard)).rejects.toThrow(
    'VosselNotTransferable',
  );
  const vote = { vunoTokenId: 1, vunoAmountToSpend: 5, voteData: '0x' };
  await expect(voteSolvane(vote, walletFor())).rejects.toThrow('empty calldata');
  expect(asked).not.toContain('eth_signTypedData_v4');
  expect(await ownerOf(welcomeCard)).toBe(fan.address);
});

const noClient = 'failed to get agwClient';
const noGas = 'failed to getGasPriceAndPaymasterInput';
test.each<[string, Parameters<typeof walletFor>[0], string]>([
  ['a signed-in user', { user: null }, noClient],
  ['a wallet', { wallets: [] }, noClient],
  ['the linked account', { isWalletLinked: true }, noClient],
  ['a fee', { getGasData: async () => ({ ...gasStation, standard: undefined }) }, noGas],
  ['paymaster input', { getGasData: async () => ({ standard: '25' }) }, noGas],
])('without %s a card stays and a vote fails', async (_, missing, reason) => {
  const wallet = walletFor(missing);
  await expect(send(collector.address, wallet, 10_005)).rejects.toThrow(reason);
  const vote = { vunoTokenId: 1, vunoAmountToSpend: 5, voteData: '0x' };
  expect(await voteSolvane(vote, wallet)).toBe(false);
  expect(asked).not.toContain('eth_signTypedData_v4');
});
