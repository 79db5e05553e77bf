import type { Address, Hex, LocalAccount } from 'viem';
import { AppLogger, NetworkLogger } from '@/core/logger';
import { login } from '@/platform/login';
import { signerOf } from './signer';

/** The outside provider takes JSON, which has no big integers. */
export function convertBigIntToStringDeep(value: unknown): unknown {
  if (typeof value === 'bigint') return value.toString();
  if (Array.isArray(value)) return value.map(convertBigIntToStringDeep);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, convertBigIntToStringDeep(field)]),
  );
}

export function isTypedDataDefinition(value: unknown): value is Record<string, unknown> {
  return (
    typeof value === 'object' &&
    value !== null &&
    ['types', 'primaryType', 'domain', 'message'].every((key) => key in value)
  );
}

/** Signs with the account that the user linked from the outside wallet provider. */
export function getAbstractSigner(): LocalAccount | undefined {
  NetworkLogger.info('getAbstractSigner');
  const linked = login.state
    .getState()
    .user?.linkedAccounts.find(({ type }) => type === 'cross_app');
  const address = linked?.embeddedWallets?.[0]?.address as Address | undefined;
  if (!address) {
    AppLogger.info('eoaAddress is null');
    return undefined;
  }

  NetworkLogger.info('getAbstractSigner <-- Success');
  return signerOf({
    address,
    signMessage: ({ message }) =>
      login.crossApp.signMessage(message as string, address) as Promise<Hex>,
    // The provider would send the transaction itself and hand back a hash, which cannot be sent on.
    signTransaction: () =>
      Promise.reject(new Error('A linked wallet signs transactions as typed data only')),
    signTypedData: async (typedData) => {
      const data = convertBigIntToStringDeep(typedData);
      if (!isTypedDataDefinition(data)) throw new Error('Invalid typed data format');
      return (await login.crossApp.signTypedData(data, address)).signature as Hex;
    },
  });
}
