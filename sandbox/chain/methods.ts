import { isAddress, isHex, numberToHex } from 'viem';
import type { Address } from './accounts';
import { CHAIN_ID } from './chainId';
import { WrongNonceError, type Call } from './engine';
import type { Node, Transaction } from './node';
import { describeBlock, describeReceipt, describeTransaction } from './records';
import { RpcError, type RpcMethods } from './rpc';
import { readSponsoredTransaction } from './sponsoredTransaction';
import { BASE_FEE } from './sponsorship';

/** What both endpoints answer. */
export function readingMethods(node: Node): RpcMethods {
  const run = async (request: unknown) => {
    const result = await node.simulate(callOf(request));
    if (result.reverted) throw new RpcError(3, 'execution reverted', result.data);
    return result;
  };

  return {
    eth_chainId: () => numberToHex(CHAIN_ID),
    eth_blockNumber: () => numberToHex(node.blocks.height),
    eth_gasPrice: () => numberToHex(BASE_FEE),
    eth_maxPriorityFeePerGas: () => '0x0',
    eth_getTransactionCount: async (address) => numberToHex(await node.nonceOf(addressOf(address))),
    eth_call: async (request) => (await run(request)).data,
    // A call may pass on no more than 63 of 64 parts of its gas, so it needs more than it uses.
    eth_estimateGas: async (request) => numberToHex(((await run(request)).gasUsed * 13n) / 10n),
    eth_getBlockByNumber: (number) => describeBlock(node, blockNumberOf(number, node)),
    eth_getTransactionByHash: (hash) => describeWith(describeTransaction, node, hash),
    eth_getTransactionReceipt: (hash) => describeWith(describeReceipt, node, hash),
  };
}

/** What the app's server answers: it takes transactions too, when it pays for them. */
export function relayMethods(node: Node): RpcMethods {
  return {
    ...readingMethods(node),
    eth_sendRawTransaction: async (raw) => {
      if (!isHex(raw)) throw invalidParams();
      const { call, hash } = await readSponsoredTransaction(raw);
      try {
        await node.send(call, hash);
      } catch (error) {
        if (error instanceof WrongNonceError) throw new RpcError(-32000, error.message);
        throw error;
      }
      return hash;
    },
  };
}

const invalidParams = () => new RpcError(-32602, 'invalid params');

function addressOf(value: unknown): Address {
  if (typeof value !== 'string' || !isAddress(value, { strict: false })) throw invalidParams();
  return value.toLowerCase() as Address;
}

function callOf(value: unknown): Call {
  const { from, to, data, input } = (value ?? {}) as Record<string, unknown>;
  const bytes = data ?? input ?? '0x';
  if (!isHex(bytes)) throw invalidParams();
  return { from: addressOf(from ?? `0x${'00'.repeat(20)}`), to: addressOf(to), data: bytes };
}

function blockNumberOf(value: unknown, node: Node): bigint {
  if (isHex(value)) return BigInt(value);
  if (value === 'earliest') return 1n;
  return node.blocks.height;
}

function describeWith<T>(describe: (one: Transaction) => T, node: Node, hash: unknown): T | null {
  if (!isHex(hash)) throw invalidParams();
  const transaction = node.transaction(hash);
  return transaction ? describe(transaction) : null;
}
