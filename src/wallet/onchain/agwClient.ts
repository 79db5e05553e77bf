import { createClient, createWalletClient, http, type Hex } from 'viem';
import { eip712WalletActions } from 'viem/zksync';
import { AppLogger } from '@/core/logger';
import { tokenContainer } from '@/core/tokens';
import { TIME_LIMIT } from '@/utils/timeLimit';
import { RELAY_URL } from '../network';
import { broadcast } from './broadcast';
import { chain } from './chain';
import { getPrivySigner } from './embeddedSigner';
import { getAbstractSigner } from './linkedSigner';

/** Each request carries the token of its moment, since a request before it may have renewed it. */
const relayTransport = (timeout: number) =>
  http(RELAY_URL, {
    timeout,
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
    AppLogger.info('userAccessToken is null');
    return undefined;
  }
  const account = isWalletLinked ? getAbstractSigner() : await getPrivySigner();
  if (!account) {
    AppLogger.error('Failed to create signer: signer is undefined');
    return undefined;
  }
  const sender = createClient({ chain, transport: relayTransport(TIME_LIMIT.acting) });
  return createWalletClient({ account, chain, transport: relayTransport(TIME_LIMIT.reading) })
    .extend(() => ({
      sendRawTransaction: ({ serializedTransaction }: { serializedTransaction: Hex }) =>
        broadcast(sender, serializedTransaction),
    }))
    .extend(eip712WalletActions());
}

export type AgwClient = NonNullable<Awaited<ReturnType<typeof getAgwClient>>>;
