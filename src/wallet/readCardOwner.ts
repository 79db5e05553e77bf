import { BuildConfig } from '@/core/config';
import { readContract, word } from './readContract';

/** Selects `ownerOf(uint256 tokenId)` of the card contract. */
const OWNER_OF = '0x6352211e';

/** The address whose card it is now, in lower case. */
export async function readCardOwner(tokenId: number): Promise<string> {
  const data = OWNER_OF + word(tokenId.toString(16));
  const owner = await readContract(BuildConfig.VOSSEL_CONTRACT_ADDRESS, data);
  return `0x${owner.slice(-40)}`.toLowerCase();
}
