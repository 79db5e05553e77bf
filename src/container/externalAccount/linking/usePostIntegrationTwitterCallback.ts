import { useMutation, useQueryClient } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/data';
import { getIntegration, type ConnectCallback } from '../getIntegration';
import { ExternalAccountPlatform } from '../platforms';

const queryKey = QUERY_KEYS.integration.connected({ platform: ExternalAccountPlatform.TWITTER });

/** Hands X's answer to the server. Every page that shows the account, also one below, then reads it anew. */
export function usePostIntegrationTwitterCallback() {
  const client = useQueryClient();
  const { mutateAsync: postIntegrationTwitterCallback } = useMutation({
    mutationFn: async (answer: ConnectCallback) =>
      (await getIntegration().integrationControllerTwitterCallback(answer)).data,
    // After a failure too: only the answer may have got lost.
    onSettled: () => void client.invalidateQueries({ queryKey, refetchType: 'all' }),
  });
  return { postIntegrationTwitterCallback };
}
