import type { Address, Hex } from 'viem';
import { BuildConfig } from '@/core/config';
import { AppLogger } from '@/core/logger';
import { invalidateQueriesByIncludes, QUERY_KEYS } from '@/data';
import { IVunoAbi } from '../contracts/abi/IVuno';
import { getAgwClient } from './agwClient';
import { waitForReceipt } from './receipt';
import { getGasPriceAndPaymasterInput, inTurn, type Wallet } from './wallet';

export interface VoteSolvaneRequest {
  vunoTokenId: number;
  vunoAmountToSpend: number;
  /** Made by the server and passed on unchanged. */
  voteData: string;
}

/**
 * Sends the tokens of a vote; false when they have stayed in the wallet. The gas is estimated and
 * never fixed: the estimate runs the vote, so one that the contract would refuse fails before it is
 * signed.
 */
export async function voteSolvane(
  { vunoTokenId, vunoAmountToSpend, voteData }: VoteSolvaneRequest,
  wallet: Wallet,
): Promise<boolean> {
  const client = await getAgwClient(wallet.isWalletLinked);
  if (!client) {
    AppLogger.info('no agwClient');
    return false;
  }
  const gas = await getGasPriceAndPaymasterInput(wallet);
  if (gas.maxFeePerGas === 0n || !gas.paymasterInput) {
    AppLogger.info('failed to getGasPriceAndPaymasterInput');
    return false;
  }
  try {
    const hash = await inTurn(() =>
      client.writeContract({
        address: BuildConfig.VUNO_CONTRACT_ADDRESS as Address,
        abi: IVunoAbi,
        functionName: 'safeTransferFrom',
        args: [
          client.account.address,
          BuildConfig.SOLVANE_CONTRACT_ADDRESS as Address,
          BigInt(vunoTokenId),
          BigInt(vunoAmountToSpend),
          voteData as Hex,
        ],
        paymaster: BuildConfig.PAYMASTER_CONTRACT_ADDRESS as Address,
        ...gas,
      }),
    );
    AppLogger.info('Vote sent', hash);
    const { status } = await waitForReceipt(hash, 1n);
    return status === 'success';
  } finally {
    // The balance, and what the voter has done in each vote and altogether. After a failure too: it may have
    // come from tokens that were spent on another device.
    void invalidateQueriesByIncludes({
      queryKeys: [
        QUERY_KEYS.vuno.fixed,
        QUERY_KEYS.activity.history.fixed,
        ...QUERY_KEYS.solvanes.all,
      ],
    });
  }
}
