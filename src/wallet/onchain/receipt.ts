import { createPublicClient, http, type Hash } from 'viem';
import { wait } from '@/utils/wait';
import { ABSTRACT_PUBLIC_RPC_URL } from '../network';
import { TransactionOutcomeUnknownError } from '../outcomeUnknown';
import { chain } from './chain';

const POLL_MS = 500;

/**
 * Asks until the transaction lies under enough blocks. A phone that was offline or asleep in
 * between only asks later: tries count, not time.
 */
export async function waitForReceipt(
  hash: Hash,
  { confirmations, tries }: { confirmations: bigint; tries: number },
) {
  const transport = http(ABSTRACT_PUBLIC_RPC_URL, { retryCount: 0 });
  const client = createPublicClient({ chain, transport });
  for (let attempt = 0; attempt < tries; attempt += 1) {
    if (attempt > 0) await wait(POLL_MS);
    try {
      const receipt = await client.getTransactionReceipt({ hash });
      const height = await client.getBlockNumber({ cacheTime: 0 });
      if (height - receipt.blockNumber + 1n >= confirmations) return receipt;
    } catch {
      // Not in a block yet, or the endpoint is out of reach.
    }
  }
  throw new TransactionOutcomeUnknownError(hash);
}
