import axios from 'axios';
import { BuildConfig } from '@/core/config';
import { TIME_LIMIT } from '@/utils/timeLimit';
import { ABSTRACT_PUBLIC_RPC_URL } from './network';

/** Selects `balanceOf(address account, uint256 id)` of the token contract. */
const BALANCE_OF = '0x00fdd58e';

const word = (hex: string) => hex.padStart(64, '0');

/**
 * Reads the balance from the token contract. The call is written out by hand because the balance
 * stands on the first screen, and the chain library would have to load for it.
 */
export async function readVunoBalance(address: string, vunoTokenId: number): Promise<number> {
  if (!address || !vunoTokenId) throw new Error('No address or vunoTokenId');
  const call = {
    to: BuildConfig.VUNO_CONTRACT_ADDRESS,
    data: BALANCE_OF + word(address.replace(/^0x/, '')) + word(vunoTokenId.toString(16)),
  };
  const { data: answer } = await axios.post<{ result?: string; error?: { message: string } }>(
    ABSTRACT_PUBLIC_RPC_URL,
    { jsonrpc: '2.0', id: 1, method: 'eth_call', params: [call, 'latest'] },
    { timeout: TIME_LIMIT.reading },
  );
  if (!answer.result || answer.result === '0x') {
    throw new Error(answer.error?.message ?? 'The token contract gave no balance');
  }
  return Number(BigInt(answer.result));
}
