import {
  BaseError,
  HttpRequestError,
  RpcRequestError,
  type Client,
  type Hash,
  type Hex,
} from 'viem';
import { sendRawTransaction } from 'viem/actions';
import { waitForReceipt } from './receipt';
import { hashOfSignedTransaction } from './transactionHash';

const TRIES = 60;

/** No answer, or one from a gateway in between: the relay may have sent the transaction all the same. */
function isUnanswered(error: unknown): boolean {
  if (!(error instanceof BaseError)) return false;
  if (error.walk((cause) => cause instanceof RpcRequestError)) return false;
  const http = error.walk((cause) => cause instanceof HttpRequestError) as HttpRequestError | null;
  return !http?.status || http.status >= 500;
}

/**
 * Hands a signed transaction to the relay. When the answer gets lost on the way, the chain tells
 * whether the transaction arrived.
 */
export async function broadcast(client: Client, serializedTransaction: Hex): Promise<Hash> {
  try {
    return await sendRawTransaction(client, { serializedTransaction });
  } catch (error) {
    if (!isUnanswered(error)) throw error;
    const hash = hashOfSignedTransaction(serializedTransaction);
    await waitForReceipt(hash, { confirmations: 1n, tries: TRIES });
    return hash;
  }
}
