import {
  BaseError,
  HttpRequestError,
  RpcRequestError,
  type Client,
  type Hash,
  type Hex,
} from 'viem';
import { sendRawTransaction } from 'viem/actions';
import { TransactionOutcomeUnknownError } from '../outcomeUnknown';
import { findReceipt } from './receipt';
import { hashOfSignedTransaction } from './transactionHash';

/** How often the chain has to deny the transaction: some 30 s after a lost answer, 5 s after a refusal. */
const DENIALS = { lost: 60, refused: 10 };

/** Whether the relay itself said no. A gateway in between may fail, or give up, after the relay has acted. */
function isRefusal(error: unknown): boolean {
  if (!(error instanceof BaseError)) return false;
  if (error.walk((cause) => cause instanceof RpcRequestError)) return true;
  const http = error.walk((cause) => cause instanceof HttpRequestError) as HttpRequestError | null;
  return Boolean(http?.status && http.status < 500 && http.status !== 408);
}

/**
 * Hands a signed transaction to the relay. Without a good answer, the chain tells whether it arrived:
 * the answer may have got lost, and a transaction that is delivered twice is refused the second time.
 */
export async function broadcast(relay: Client, serializedTransaction: Hex): Promise<Hash> {
  try {
    return await sendRawTransaction(relay, { serializedTransaction });
  } catch (error) {
    const hash = hashOfSignedTransaction(serializedTransaction);
    const answers = isRefusal(error) ? DENIALS.refused : DENIALS.lost;
    if (await findReceipt(hash, { confirmations: 1n, answers })) return hash;
    throw isRefusal(error) ? error : new TransactionOutcomeUnknownError(hash);
  }
}
