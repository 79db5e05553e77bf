import { keccak256, numberToHex, zeroHash } from 'viem';
import type { Hex } from './accounts';
import { CHAIN_ID } from './chainId';
import { BLOCK_GAS_LIMIT } from './engine';
import type { Node, Transaction } from './node';
import { BASE_FEE } from './sponsorship';

/** Blocks, transactions and receipts in the form that clients of the chain read. */

const hashOfBlock = (number: bigint): Hex => keccak256(numberToHex(number, { size: 32 }));

export function describeBlock(node: Node, number: bigint) {
  if (number < 1n || number > node.blocks.height) return null;
  return {
    number: numberToHex(number),
    hash: hashOfBlock(number),
    parentHash: hashOfBlock(number - 1n),
    timestamp: numberToHex(node.blocks.at(number).timestamp),
    baseFeePerGas: numberToHex(BASE_FEE),
    gasLimit: numberToHex(BLOCK_GAS_LIMIT),
    gasUsed: '0x0',
    difficulty: '0x0',
    size: '0x0',
    logsBloom: null,
    l1BatchNumber: null,
    l1BatchTimestamp: null,
    transactions: node.transactionsIn(number).map(({ hash }) => hash),
  };
}

/** Where a transaction stands, as its own record, its receipt and its logs repeat it. */
const placeOf = ({ hash, index, block }: Transaction) => ({
  transactionHash: hash,
  transactionIndex: numberToHex(index),
  blockNumber: numberToHex(block.number),
  blockHash: hashOfBlock(block.number),
  l1BatchNumber: null,
  l1BatchTxIndex: null,
});

export function describeTransaction(transaction: Transaction) {
  const { call, nonce, hash } = transaction;
  return {
    ...placeOf(transaction),
    hash,
    type: '0x71',
    chainId: numberToHex(CHAIN_ID),
    from: call.from,
    to: call.to ?? null,
    nonce: numberToHex(nonce),
    input: call.data,
    value: numberToHex(call.value ?? 0n),
    gas: numberToHex(call.gas ?? BLOCK_GAS_LIMIT),
    gasPrice: numberToHex(BASE_FEE),
    maxFeePerGas: numberToHex(BASE_FEE),
    maxPriorityFeePerGas: '0x0',
    v: '0x0',
    r: zeroHash,
    s: zeroHash,
  };
}

export function describeReceipt(transaction: Transaction) {
  const { call, reverted, gasUsed, logs, createdAddress } = transaction;
  const place = placeOf(transaction);
  return {
    ...place,
    type: '0x71',
    status: reverted ? '0x0' : '0x1',
    from: call.from,
    to: call.to ?? null,
    contractAddress: createdAddress ?? null,
    gasUsed: numberToHex(gasUsed),
    cumulativeGasUsed: numberToHex(gasUsed),
    effectiveGasPrice: numberToHex(BASE_FEE),
    logsBloom: null,
    l2ToL1Logs: [],
    logs: logs.map((log, index) => ({
      ...place,
      ...log,
      logIndex: numberToHex(index),
      transactionLogIndex: numberToHex(index),
      logType: null,
      removed: false,
    })),
  };
}
