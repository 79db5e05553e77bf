import { queryOptions, useSuspenseQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/data';
import { getIntegration } from './getIntegration';
import type { ExternalAccountPlatform } from './platforms';

interface Options {
  platform: ExternalAccountPlatform;
}

const connectedQuery = ({ platform }: Options) =>
  queryOptions({
    queryKey: QUERY_KEYS.integration.connected({ platform }),
    queryFn: async () => (await getIntegration().integrationControllerIsConnected(platform)).data,
    // Every visit reads it anew. It is kept only until whatever else the page waits for is there.
    staleTime: 0,
    gcTime: 60_000,
  });

/** Whether the fan's account on a platform is linked, and whose it is there. */
export function useGetIntegrationConnected(options: Options) {
  const { data } = useSuspenseQuery(connectedQuery(options));
  return { isConnected: data.success && data.connected, userInfo: data.me };
}
