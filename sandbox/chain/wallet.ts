import type { Account } from './accounts';
import { CHAIN_ID } from './chainId';
import { RpcError, type RpcMethods } from './rpc';

/**
 * What a wallet answers to a page's requests. The keys stay here: the login service hands requests
 * on and gives back signatures.
 */
export async function walletMethods({ address, privateKey }: Account): Promise<RpcMethods> {
  const { privateKeyToAccount } = await import('viem/accounts');
  const account = privateKeyToAccount(privateKey);

  const requireOwn = (signer: unknown) => {
    if (typeof signer === 'string' && signer.toLowerCase() === address) return;
    throw new RpcError(4100, 'The wallet does not hold this account');
  };

  return {
    eth_chainId: () => hexOf(CHAIN_ID),
    wallet_switchEthereumChain: (target) => {
      if ((target as { chainId?: string } | undefined)?.chainId === hexOf(CHAIN_ID)) return null;
      throw new RpcError(4902, 'Unrecognized chain ID');
    },
    personal_sign: (message, signer) => {
      requireOwn(signer);
      return account.signMessage({ message: { raw: message as `0x${string}` } });
    },
    eth_signTypedData_v4: (signer, typedData) => {
      requireOwn(signer);
      return account.signTypedData(JSON.parse(typedData as string));
    },
    eth_signTransaction: (request) => {
      const { from, gas, nonce, to, value, data, chainId, maxFeePerGas, maxPriorityFeePerGas } =
        request as Record<string, `0x${string}` | undefined>;
      requireOwn(from);
      const number = (text?: string) => (text === undefined ? undefined : BigInt(text));
      return account.signTransaction({
        type: 'eip1559',
        chainId: Number(chainId ?? CHAIN_ID),
        nonce: Number(nonce ?? 0),
        gas: number(gas),
        to,
        value: number(value),
        data,
        maxFeePerGas: number(maxFeePerGas),
        maxPriorityFeePerGas: number(maxPriorityFeePerGas),
      });
    },
  };
}

const hexOf = (number: number) => `0x${number.toString(16)}`;
