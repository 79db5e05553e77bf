import { recoverTypedDataAddress } from 'viem';
import { chainConfig, parseEip712Transaction } from 'viem/zksync';
import { hashOfSignedTransaction } from '@/wallet/onchain/transactionHash';
import type { Address, Hex } from './accounts';
import { chainSettings } from './contracts/addresses';
import { CHAIN_ID } from './chainId';
import type { Call } from './engine';
import { RpcError } from './rpc';
import { BASE_FEE, gasStation } from './sponsorship';

const refuse = (reason: string): never => {
  throw new RpcError(-32000, reason);
};

/**
 * Reads a signed transaction whose gas the paymaster pays, and refuses what the paymaster would not
 * pay for or the account did not sign. The nonce is checked when the transaction runs.
 */
export async function readSponsoredTransaction(raw: Hex): Promise<{ hash: Hex; call: Call }> {
  const transaction = parse(raw);
  const { from, to, data, value, gas, nonce, maxFeePerGas, customSignature } = transaction;
  if (!from || !to || !customSignature) return refuse('incomplete transaction');
  if (transaction.chainId !== CHAIN_ID) refuse(`invalid chain id ${transaction.chainId}`);

  const signer = await recoverTypedDataAddress({
    ...chainConfig.custom.getEip712Domain(transaction),
    signature: customSignature,
  }).catch(() => undefined);
  if (signer?.toLowerCase() !== from.toLowerCase()) refuse('not signed by the sender');

  if (transaction.paymaster?.toLowerCase() !== chainSettings.PAYMASTER_CONTRACT_ADDRESS) {
    refuse('unknown paymaster');
  }
  if (transaction.paymasterInput !== gasStation.paymasterInput) refuse('invalid paymaster input');
  if ((maxFeePerGas ?? 0n) < BASE_FEE) refuse('max fee per gas less than block base fee');

  return {
    hash: hashOfSignedTransaction(raw),
    call: {
      from: from.toLowerCase() as Address,
      to: to.toLowerCase() as Address,
      data: data ?? '0x',
      value,
      gas,
      nonce: BigInt(nonce ?? 0),
    },
  };
}

function parse(raw: Hex) {
  try {
    return parseEip712Transaction(raw);
  } catch {
    return refuse('transaction type not valid');
  }
}
