import { useMutation, useQueryClient } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/data';
import { getIntegration, type ConnectCallback, type IntegrationOutcome } from '../getIntegration';
import { ExternalAccountPlatform } from '../platforms';

const queryKey = QUERY_KEYS.integration.connected({ platform: ExternalAccountPlatform.TWITTER });

async function send(answer: ConnectCallback): Promise<IntegrationOutcome> {
  const { integrationControllerTwitterCallback, integrationControllerIsConnected } =
    getIntegration();
  try {
    return (await integrationControllerTwitterCallback(answer)).data;
  } catch (failure) {
    // Only the answer may have got lost.
    const account = await integrationControllerIsConnected(ExternalAccountPlatform.TWITTER).catch(
      () => undefined,
    );
    if (!account?.data.connected) throw failure;
    return { success: true };
  }
}

/** Hands X's answer to the server. Every page that shows the account, also one below, then reads it anew. */
export function usePostIntegrationTwitterCallback() {
  const client = useQueryClient();
  const { mutateAsync: postIntegrationTwitterCallback } = useMutation({
    mutationFn: send,
    // After a failure too: only the answer may have got lost.
    onSettled: () => void client.invalidateQueries({ queryKey, refetchType: 'all' }),
  });
  return { postIntegrationTwitterCallback };
}
