import type { Address, Hash } from 'viem';
import { BuildConfig } from '@/core/config';
import { crashlytics } from '@/core/crashReporting';
import { NetworkLogger } from '@/core/logger';
import { refreshCardSummaries } from '@/data/cards';
import { VosselV1Abi } from '../contracts/abi/VosselV1';
import { getAgwClient } from './agwClient';
import { waitForReceipt } from './receipt';
import { getGasPriceAndPaymasterInput, inTurn, type Wallet } from './wallet';

export interface SendVosselRequest {
  vosselTokenId: number;
  toAddress: string;
}

/** Sends a card and resolves once nothing can bring it back. */
export async function sendVossel(
  { vosselTokenId, toAddress }: SendVosselRequest,
  wallet: Wallet,
): Promise<void> {
  const client = await getAgwClient(wallet.isWalletLinked);
  if (!client) throw new Error('failed to get agwClient');
  const gas = await getGasPriceAndPaymasterInput(wallet);
  if (gas.maxFeePerGas === 0n || !gas.paymasterInput) {
    throw new Error('failed to getGasPriceAndPaymasterInput');
  }

  const fromAddress = client.account.address;
  NetworkLogger.info('contract transferFrom -->', { fromAddress, toAddress, vosselTokenId });
  try {
    const hash = await inTurn(() =>
      client.writeContract({
        address: BuildConfig.VOSSEL_CONTRACT_ADDRESS as Address,
        abi: VosselV1Abi,
        functionName: 'transferFrom',
        args: [fromAddress, toAddress as Address, BigInt(vosselTokenId)],
        paymaster: BuildConfig.PAYMASTER_CONTRACT_ADDRESS as Address,
        ...gas,
      }),
    );
    NetworkLogger.info('contract transferFrom <-- Success');
    await confirm(hash);
  } catch (error) {
    crashlytics().log(`handleSendVossel Error in agwClient: ${String(error)}`);
    throw error;
  }
}

async function confirm(hash: Hash): Promise<void> {
  try {
    NetworkLogger.info('waiting for the transaction receipt -->', { hash });
    const { status } = await waitForReceipt(hash, 3n);
    NetworkLogger.info('waiting for the transaction receipt <--', { status });
    if (status !== 'success') {
      crashlytics().log('Transaction status is reverted');
      throw new Error('Transaction status is reverted');
    }
    refreshCardSummaries();
  } catch (error) {
    crashlytics().log(`Error waiting for transaction receipt:${String(error)}`);
    throw error;
  }
}
