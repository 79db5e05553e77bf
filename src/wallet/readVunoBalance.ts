import { BuildConfig } from '@/core/config';
import { readContract, word } from './readContract';

/** Selects `balanceOf(address account, uint256 id)` of the token contract. */
const BALANCE_OF = '0x00fdd58e';

/** How many of an artist's tokens an address holds. */
export async function readVunoBalance(address: string, vunoTokenId: number): Promise<number> {
  if (!address || !vunoTokenId) throw new Error('No address or vunoTokenId');
  const data = BALANCE_OF + word(address) + word(vunoTokenId.toString(16));
  return Number(BigInt(await readContract(BuildConfig.VUNO_CONTRACT_ADDRESS, data)));
}
