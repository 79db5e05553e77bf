import { createWalletClient, custom, numberToHex, type Address, type LocalAccount } from 'viem';
import { AppLogger, NetworkLogger } from '@/core/logger';
import { login } from '@/platform/login';
import { chain } from './chain';
import { signerOf } from './signer';

/** Signs with the wallet that the login service made for the user. */
export async function getPrivySigner(): Promise<LocalAccount | undefined> {
  NetworkLogger.info('getPrivySigner');
  const { user, wallets } = login.state.getState();
  if (!user) {
    AppLogger.info('privyUser is null');
    return undefined;
  }
  const wallet = wallets[0];
  if (!wallet) {
    AppLogger.info('wallet is null');
    return undefined;
  }

  const provider = await wallet.getProvider();
  await provider.request({
    method: 'wallet_switchEthereumChain',
    params: [{ chainId: numberToHex(chain.id) }],
  });
  const address = wallet.address as Address;
  const client = createWalletClient({ account: address, chain, transport: custom(provider) });
  NetworkLogger.info('getPrivySigner <-- Success');
  return signerOf({
    address,
    signMessage: (message) => client.signMessage(message),
    signTransaction: (transaction) => client.signTransaction(transaction as never),
    signTypedData: (typedData) => client.signTypedData({ ...typedData, account: address } as never),
  });
}
