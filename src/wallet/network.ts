import { BuildConfig, HostConfig } from '@/core/config';

export const isTestNetwork = BuildConfig.BUILD_ENV === 'DEV';

export const ABSTRACT_PUBLIC_RPC_URL = isTestNetwork
  ? HostConfig.ABSTRACT_TEST_RPC_URL
  : HostConfig.ABSTRACT_MAIN_RPC_URL;

/** The app's server hands transactions on to the chain and has their gas paid. */
export const RELAY_URL = `${BuildConfig.TAVIO_API_URL}/bff/v3/json-rpc/abstract`;
