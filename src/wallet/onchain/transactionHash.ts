import { concatHex, hashTypedData, keccak256, type Hash, type Hex } from 'viem';
import { chainConfig, parseEip712Transaction } from 'viem/zksync';

/** The hash under which the network will know a signed transaction that a paymaster pays for. */
export function hashOfSignedTransaction(serialized: Hex): Hash {
  const transaction = parseEip712Transaction(serialized);
  const digest = hashTypedData(chainConfig.custom.getEip712Domain(transaction));
  return keccak256(concatHex([digest, keccak256(transaction.customSignature!)]));
}
