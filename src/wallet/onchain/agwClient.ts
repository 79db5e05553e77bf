import { createWalletClient, http, type Hex } from 'viem';
import { eip712WalletActions } from 'viem/zksync';
import { tokenContainer } from '@/core/tokens';
import { RELAY_URL } from '../network';
import { broadcast } from './broadcast';
import { chain } from './chain';
import { getPrivySigner } from './embeddedSigner';
import { getAbstractSigner } from './linkedSigner';

/** Each request carries the token of its moment, since a request before it may have renewed it. */
const relayTransport = () =>
  http(RELAY_URL, {
    onFetchRequest: async (_, request) => ({
      ...request,
      headers: {
        ...(request.headers as Record<string, string>),
        Authorization: `Bearer ${await tokenContainer.loadToken()}`,
      },
    }),
  });

/** A client for one transaction, or nothing when the user cannot sign. */
export async function getAgwClient(isWalletLinked: boolean) {
  if (!(await tokenContainer.loadToken())) {
    console.log('userAccessToken is null');
    return undefined;
  }
  const account = isWalletLinked ? getAbstractSigner() : await getPrivySigner();
  if (!account) {
    console.error('Failed to create signer: signer is undefined');
    return undefined;
  }
  return createWalletClient({ account, chain, transport: relayTransport() })
    .extend((client) => ({
      sendRawTransaction: ({ serializedTransaction }: { serializedTransaction: Hex }) =>
        broadcast(client, serializedTransaction),
    }))
    .extend(eip712WalletActions());
}

export type AgwClient = NonNullable<Awaited<ReturnType<typeof getAgwClient>>>;
