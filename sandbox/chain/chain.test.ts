// @vitest-environment node
import { createWalletClient, custom, type Hex } from 'viem';
import { privateKeyToAccount } from 'viem/accounts';
import { chainConfig, eip712WalletActions } from 'viem/zksync';
import { beforeEach, expect, test } from 'vitest';
import { VosselV1Abi } from '@/wallet/contracts/abi/VosselV1';
import { VunoV1Abi } from '@/wallet/contracts/abi/VunoV1';
import { Chain } from '.';
import { walletOf, type Account } from './accounts';
import { CHAIN_ID } from './chainId';
import { contracts, chainSettings } from './contracts/addresses';
import { gasStation } from './sponsorship';

const mina = walletOf('mina');
const joon = walletOf('joon');
const POLL = { vunoTokenId: 1, pollId: 7 };

let now = Date.parse('2026-03-01T12:00:00Z');
let chain: Chain;

beforeEach(() => {
  chain = new Chain(() => now, {
    cards: [
      { tokenId: 1, owner: mina.address },
      { tokenId: 2, owner: mina.address },
      { tokenId: 3, owner: mina.address, transferable: false },
      { tokenId: 4, owner: joon.address },
    ],
    tokens: [{ owner: mina.address, vunoTokenId: 1, amount: 100 }],
    polls: [
      {
        ...POLL,
        title: 'Next title track',
        candidates: ['Tide', 'Ember'],
        startAt: now - 1000,
        endAt: now + 60_000,
      },
    ],
    votes: [{ ...POLL, voter: joon.address, candidate: 0, amount: 9, at: now - 500 }],
  });
});

interface RpcAnswer {
  result?: Hex;
  error?: { code: number; message: string };
}

async function ask(endpoint: 'relay' | 'answer', method: string, params: unknown[] = []) {
  return (await chain[endpoint]({ jsonrpc: '2.0', id: 1, method, params })) as RpcAnswer;
}

/** A client as the app builds it, with the relay in place of the network. */
function clientOf({ privateKey }: Account, id: number = CHAIN_ID) {
  const transport = custom(
    {
      async request({ method, params }) {
        // A wallet on another network takes that network for the right one.
        if (method === 'eth_chainId') return id;
        const { result, error } = await ask('relay', method, params);
        if (error) throw Object.assign(new Error(error.message), error);
        return result;
      },
    },
    { retryCount: 0 },
  );
  return createWalletClient({
    account: privateKeyToAccount(privateKey),
    chain: { ...chainConfig, id, name: 'Sandbox', nativeCurrency, rpcUrls },
    transport,
  }).extend(eip712WalletActions());
}
const nativeCurrency = { decimals: 18, name: 'ETH', symbol: 'ETH' };
const rpcUrls = { default: { http: [] } };

const sponsorship = {
  paymaster: chainSettings.PAYMASTER_CONTRACT_ADDRESS,
  paymasterInput: gasStation.paymasterInput,
  maxFeePerGas: BigInt(gasStation.standard),
};

const transfer = (from: Account, to: Account, tokenId: number) =>
  ({
    address: contracts.VosselV1,
    abi: VosselV1Abi,
    functionName: 'transferFrom',
    args: [from.address, to.address, BigInt(tokenId)],
    ...sponsorship,
  }) as const;

const vote = (voteData: Hex, amount: number) =>
  ({
    address: contracts.VunoV1,
    abi: VunoV1Abi,
    functionName: 'safeTransferFrom',
    args: [mina.address, contracts.SolvaneV1, 1n, BigInt(amount), voteData],
    ...sponsorship,
  }) as const;

/** What the contract itself says, past the ledger. */
async function ownerOnChain(tokenId: number) {
  const data = `0x6352211e${tokenId.toString(16).padStart(64, '0')}`;
  const { result } = await ask('answer', 'eth_call', [{ to: contracts.VosselV1, data }]);
  return result && `0x${result.slice(-40)}`;
}

test('the ledger says what the contracts say, before and after a transfer', async () => {
  expect(chain.cardsOf(mina.address)).toEqual([1, 2, 3]);
  expect(await ownerOnChain(3)).toBe(mina.address);
  expect(await ownerOnChain(4)).toBe(joon.address);

  const moved: unknown[] = [];
  chain.onCardTransfer((transfer) => moved.push(transfer));
  await clientOf(mina).writeContract(transfer(mina, joon, 2));

  expect(moved).toEqual([{ tokenId: 2, from: mina.address, to: joon.address }]);
  expect(chain.cardsOf(mina.address)).toEqual([1, 3]);
  expect(chain.cardsOf(joon.address)).toEqual([4, 2]);
  expect(await ownerOnChain(2)).toBe(joon.address);
});

test('a receipt gains a confirmation with each block', async () => {
  const hash = await clientOf(mina).writeContract(transfer(mina, joon, 1));
  const receipt = (await ask('answer', 'eth_getTransactionReceipt', [hash])).result as unknown as {
    status: Hex;
    blockNumber: Hex;
  };
  expect(receipt.status).toBe('0x1');
  chain.mine(2);
  const { result: height } = await ask('answer', 'eth_blockNumber');
  expect(Number(height) - Number(receipt.blockNumber)).toBeGreaterThanOrEqual(2);
});

test('what a contract refuses fails before anybody signs', async () => {
  const client = clientOf(mina);
  await expect(client.writeContract(transfer(mina, joon, 3))).rejects.toThrow(
    'VosselNotTransferable',
  );
  await expect(client.writeContract(transfer(joon, mina, 4))).rejects.toThrow(
    'ERC721InsufficientApproval',
  );
  expect((await ask('relay', 'eth_getTransactionCount', [mina.address])).result).toBe('0x0');
  expect(chain.cardsOf(mina.address)).toEqual([1, 2, 3]);
});

interface Forgery {
  signer?: Account;
  chainId?: number;
  nonce?: number;
  paymaster?: Hex;
  paymasterInput?: Hex;
  maxFeePerGas?: bigint;
}

test.each<[string, Forgery, string]>([
  ['another chain', { chainId: 2741 }, 'invalid chain id'],
  ['a nonce that was used', { nonce: 0 }, 'nonce too low'],
  ['a nonce ahead of its turn', { nonce: 5 }, 'nonce too high'],
  ['another paymaster', { paymaster: joon.address }, 'unknown paymaster'],
  ['another paymaster input', { paymasterInput: '0x1234' }, 'invalid paymaster input'],
  ['too small a fee', { maxFeePerGas: 1n }, 'less than block base fee'],
  ['the signature of somebody else', { signer: joon }, 'not signed by the sender'],
])('the relay refuses %s', async (_, { signer = mina, ...change }, reason) => {
  await clientOf(mina).writeContract(transfer(mina, joon, 1));

  const request = {
    type: 'eip712',
    chainId: CHAIN_ID,
    from: mina.address,
    to: contracts.VosselV1,
    data: '0x',
    nonce: 1,
    gas: 1_000_000n,
    ...sponsorship,
    ...change,
  } as const;
  const customSignature = await privateKeyToAccount(signer.privateKey).signTypedData(
    chainConfig.custom.getEip712Domain(request),
  );
  const raw = chainConfig.serializers.transaction({ ...request, customSignature });
  const { error } = await ask('relay', 'eth_sendRawTransaction', [raw]);
  expect(error?.message).toContain(reason);
});

test('only the relay takes transactions, and nonsense gets an error in place of a crash', async () => {
  const code = async (...request: Parameters<typeof ask>) => (await ask(...request)).error?.code;
  expect(await code('answer', 'eth_sendRawTransaction', ['0x71'])).toBe(-32601);
  expect(await code('relay', 'toString')).toBe(-32601);
  expect(await code('relay', 'eth_sendRawTransaction', ['0x71c0'])).toBe(-32000);
  expect(await code('relay', 'eth_sendRawTransaction', [{}])).toBe(-32602);
  expect(await code('answer', 'eth_call', ['x'])).toBe(-32602);
  expect(await chain.answer(null)).toMatchObject({ error: { code: -32600 } });
});

test('many transfers at once, mixed with reads, all take effect', async () => {
  const senders = Array.from({ length: 10 }, (_, at) => walletOf(`sender ${at}`));
  await Promise.all(senders.map(({ address: to }, at) => chain.mintCard({ tokenId: 20 + at, to })));
  await Promise.all(
    senders.flatMap((sender, at) => [
      clientOf(sender).writeContract(transfer(sender, joon, 20 + at)),
      ownerOnChain(20 + at),
    ]),
  );
  expect(chain.cardsOf(joon.address)).toHaveLength(11);
  expect(await ownerOnChain(29)).toBe(joon.address);
});

test('a vote spends tokens once, counts after the end and burns them', async () => {
  const ballot = { ...POLL, voter: mina.address, candidate: 1, amount: 30 };
  const voteData = await chain.fabricateVote(ballot);
  const client = clientOf(mina);

  await expect(client.writeContract(vote(voteData, 31))).rejects.toThrow('not signed by the vote');
  await client.writeContract(vote(voteData, 30));
  await expect(client.writeContract(vote(voteData, 30))).rejects.toThrow('cannot be replayed');
  expect(chain.vunoBalance(mina.address, 1)).toBe(70);
  expect(chain.votesIn(1, 7)).toEqual([
    expect.objectContaining({ voter: joon.address, amount: 9 }),
    expect.objectContaining({ ...ballot, at: now }),
  ]);

  await expect(chain.countPoll(1, 7)).rejects.toThrow('SolvaneV1 refuses reveal');
  now += 120_000;
  await expect(client.writeContract(vote(await chain.fabricateVote(ballot), 30))).rejects.toThrow(
    'not in progress',
  );
  await chain.countPoll(1, 7);
  expect(chain.vunoBalance(contracts.SolvaneV1, 1)).toBe(0);
});

test('a new card brings its tokens along', async () => {
  await chain.mintCard({
    tokenId: 5,
    to: joon.address,
    transferable: false,
    vuno: { vunoTokenId: 1, amount: 5 },
  });
  expect(await ownerOnChain(5)).toBe(joon.address);
  expect(chain.vunoBalance(joon.address, 1)).toBe(5);
  await expect(clientOf(joon).writeContract(transfer(joon, mina, 5))).rejects.toThrow(
    'VosselNotTransferable',
  );
});
