import { BuildConfig } from '@/core/config';
import { AppLogger, StreamChatLogger, StreamVideoLogger, streamLogger } from '@/core/logger';
import { createChatClient, type ServiceUser } from '@/platform/chat';
import { HostedServiceError } from '@/platform/hosted/hostedService';
import { createVideoClient } from '@/platform/video';
import { inOrder } from '@/utils/inOrder';

const apiKey = BuildConfig.STREAM_CHAT_API_KEY;

/** "refused" when a service doesn't know the token, "failed" when one can't be reached. */
export type ConnectResult = 'connected' | 'refused' | 'failed';

/**
 * Connections change one after the other: a viewer that closes does not wait for its disconnect,
 * which would otherwise drop the user of the viewer that opens next.
 */
const next = inOrder();

const chatClient = createChatClient(apiKey, streamLogger(StreamChatLogger));
const videoClient = createVideoClient({
  apiKey,
  log: streamLogger(StreamVideoLogger),
  onConnectFailure: (...details) => StreamVideoLogger.error('Failed to connect user', ...details),
});
next(() => videoClient.disconnectUser()).catch((error: unknown) => AppLogger.error(error));

type Client = typeof chatClient | typeof videoClient;

/** The two services have nothing to do with each other: where one fails, the other goes on. */
async function atEach(clients: readonly Client[], change: (client: Client) => Promise<void>) {
  const results = await Promise.allSettled(clients.map(change));
  return results.flatMap((result) =>
    result.status === 'rejected' ? [result.reason as unknown] : [],
  );
}

const isRefusal = (failure: unknown) =>
  failure instanceof HostedServiceError && failure.status === 401;

/** The process's one chat and one video client, which all live screens share. */
export const streamClient = {
  chatClient,
  videoClient,

  /** Never rejects. Who is connected already stays so. */
  connect: (userToken: string, user: ServiceUser, withChat: boolean): Promise<ConnectResult> =>
    next(async () => {
      const wanted = withChat ? [chatClient, videoClient] : [videoClient];
      const missing = wanted.filter((client) => !client.hasUser);
      const failures = await atEach(missing, (client) => client.connectUser(user, userToken));
      failures.forEach((failure) => AppLogger.error(failure));
      if (failures.some(isRefusal)) return 'refused';
      return failures.length > 0 ? 'failed' : 'connected';
    }),

  disconnect: (): Promise<void> =>
    next(async () => {
      const connected = [chatClient, videoClient].filter((client) => client.hasUser);
      const [failure] = await atEach(connected, (client) => client.disconnectUser());
      if (failure) throw failure;
    }),
};
