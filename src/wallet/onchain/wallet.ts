import type { Hex } from 'viem';
import { inOrder } from '@/utils/inOrder';
import type { GasData } from '../gasStation';

/** What a transaction needs of the screen that starts it. */
export interface Wallet {
  /** The user signs with an account of the outside wallet provider. */
  isWalletLinked: boolean;
  getGasData(): Promise<GasData>;
}

export async function getGasPriceAndPaymasterInput({ getGasData }: Wallet) {
  const { standard, paymasterInput } = await getGasData();
  return {
    maxFeePerGas: BigInt(standard ?? 0),
    paymasterInput: (paymasterInput ?? '') as Hex,
  };
}

/**
 * Runs one write after the other. The next one takes its place in the account's order only when the
 * one before it has been sent; two at a time would take the same place and lose one.
 */
export const inTurn = inOrder();
