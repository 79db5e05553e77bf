import { createWalletClient, custom, numberToHex, type Address, type LocalAccount } from 'viem';
import { toAccount } from 'viem/accounts';
import { NetworkLogger } from '@/core/logger';
import type { WalletLogin } from '../walletLogin';
import { chain } from './chain';

/** Signs with the wallet that the login service made for the user. */
export async function getPrivySigner(login: WalletLogin): Promise<LocalAccount | undefined> {
  NetworkLogger.info('getPrivySigner');
  if (!login.user) {
    console.log('privyUser is null');
    return undefined;
  }
  const wallet = login.wallets[0];
  if (!wallet) {
    console.log('wallet is null');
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
  return toAccount({
    address,
    signMessage: (message) => client.signMessage(message),
    signTransaction: (transaction) => client.signTransaction(transaction as never),
    signTypedData: (typedData) => client.signTypedData({ ...typedData, account: address } as never),
  });
}
