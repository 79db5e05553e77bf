import { defineChain } from 'viem';
import { chainConfig } from 'viem/zksync';
import { ABSTRACT_PUBLIC_RPC_URL, isTestNetwork } from '../network';

/**
 * The network that this build's cards and tokens live on. It is written out here because the
 * library's own list would load every network there is.
 */
export const chain = defineChain({
  ...chainConfig,
  ...(isTestNetwork
    ? { id: 11_124, name: 'Abstract Testnet', testnet: true }
    : { id: 2_741, name: 'Abstract' }),
  nativeCurrency: { decimals: 18, name: 'ETH', symbol: 'ETH' },
  rpcUrls: { default: { http: [ABSTRACT_PUBLIC_RPC_URL] } },
});
