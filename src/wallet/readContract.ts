import axios from 'axios';
import { TIME_LIMIT } from '@/utils/timeLimit';
import { ABSTRACT_PUBLIC_RPC_URL } from './network';

/** One argument or result of a contract's function, as hexadecimal digits. */
export const word = (hex: string) => hex.replace(/^0x/, '').padStart(64, '0');

/**
 * Asks a contract without the chain library, which would have to load for it. The data are the
 * function's selector and its arguments.
 */
export async function readContract(to: string, data: string): Promise<string> {
  const { data: answer } = await axios.post<{ result?: string; error?: { message: string } }>(
    ABSTRACT_PUBLIC_RPC_URL,
    { jsonrpc: '2.0', id: 1, method: 'eth_call', params: [{ to, data }, 'latest'] },
    { timeout: TIME_LIMIT.reading },
  );
  if (!answer.result || answer.result === '0x') {
    throw new Error(answer.error?.message ?? 'The contract gave no answer');
  }
  return answer.result;
}
