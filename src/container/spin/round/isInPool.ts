import { BuildConfig } from '@/core/config';
import { readCardOwner } from '@/wallet';

/** Whether a card has been given away for a spin. */
export const isInPool = async (tokenId: number): Promise<boolean> =>
  (await readCardOwner(tokenId)) === BuildConfig.SPIN_POOL_WALLET_ADDRESS.toLowerCase();
