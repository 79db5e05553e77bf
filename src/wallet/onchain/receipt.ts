import { createPublicClient, http, TransactionReceiptNotFoundError, type Hash } from 'viem';
import { TIME_LIMIT } from '@/utils/timeLimit';
import { wait } from '@/utils/wait';
import { ABSTRACT_PUBLIC_RPC_URL } from '../network';
import { TransactionOutcomeUnknownError } from '../outcomeUnknown';
import { chain } from './chain';

const POLL_MS = 500;
/** How long the chain may stay silent altogether. */
const SILENCE_MS = 3 * 60_000;
/** Three minutes of answers. */
const ANSWERS = 360;

interface Patience {
  confirmations: bigint;
  /** How often the chain may answer that the transaction does not lie deep enough yet. */
  answers: number;
}

/** Asks until the transaction lies under enough blocks; nothing when the chain goes on not having it. */
export async function findReceipt(hash: Hash, { confirmations, answers }: Patience) {
  const transport = http(ABSTRACT_PUBLIC_RPC_URL, { retryCount: 0, timeout: TIME_LIMIT.reading });
  const client = createPublicClient({ chain, transport });
  let silence = 0;
  for (let answered = 0; answered < answers;) {
    const askedAt = Date.now();
    try {
      const receipt = await client.getTransactionReceipt({ hash });
      const height = await client.getBlockNumber({ cacheTime: 0 });
      if (height - receipt.blockNumber + 1n >= confirmations) return receipt;
      answered += 1;
    } catch (error) {
      if (error instanceof TransactionReceiptNotFoundError) answered += 1;
      // A phone that slept in between has not waited all that time.
      else silence += POLL_MS + Math.min(Date.now() - askedAt, TIME_LIMIT.reading);
      if (silence >= SILENCE_MS) throw new TransactionOutcomeUnknownError(hash);
    }
    await wait(POLL_MS);
  }
  return undefined;
}

/** The receipt of a transaction that the network has accepted. */
export async function waitForReceipt(hash: Hash, confirmations: bigint) {
  const receipt = await findReceipt(hash, { confirmations, answers: ANSWERS });
  if (!receipt) throw new TransactionOutcomeUnknownError(hash);
  return receipt;
}
