import { BuildConfig } from '@/core/config';
import { AppLogger, StreamChatLogger, StreamVideoLogger, streamLogger } from '@/core/logger';
import { createChatClient, type ServiceUser } from '@/platform/chat';
import { isRefusal } from '@/platform/hosted/hostedService';
import { createVideoClient } from '@/platform/video';
import { inOrder } from '@/utils/inOrder';

const apiKey = BuildConfig.STREAM_CHAT_API_KEY;

const chatClient = createChatClient(apiKey, streamLogger(StreamChatLogger));
const videoClient = createVideoClient({
  apiKey,
  log: streamLogger(StreamVideoLogger),
  onConnectFailure: (...details) => StreamVideoLogger.error('Failed to connect user', ...details),
});

/** "refused" when the service doesn't accept the token, "failed" when it can't be reached. */
export type ConnectResult = 'connected' | 'refused' | 'failed';

/**
 * The connections to one service change one after the other: a viewer that closes does not wait for its
 * disconnect, which would otherwise drop the user of the viewer that opens next.
 */
function createConnection(client: typeof chatClient | typeof videoClient) {
  const next = inOrder();
  return {
    connect: (user: ServiceUser, token: string): Promise<ConnectResult> =>
      next(async () => {
        try {
          if (!client.hasUser) await client.connectUser(user, token);
          return 'connected';
        } catch (failure) {
          AppLogger.error(failure);
          return isRefusal(failure) ? 'refused' : 'failed';
        }
      }),
    disconnect: () =>
      next(async () => {
        if (client.hasUser) await client.disconnectUser();
      }),
  };
}

// They have nothing to do with each other: where one fails or is slow, the other goes on.
const connections = { chat: createConnection(chatClient), video: createConnection(videoClient) };

/** The process's one chat and one video client, which all live screens share. */
export const streamClient = {
  chatClient,
  videoClient,

  /** Never rejects. Who is connected already stays so. */
  connect: (service: keyof typeof connections, user: ServiceUser, token: string) =>
    connections[service].connect(user, token),

  disconnect: async (): Promise<void> => {
    await Promise.all([connections.chat.disconnect(), connections.video.disconnect()]);
  },
};

// The video client begins with an anonymous user.
streamClient.disconnect().catch((error: unknown) => AppLogger.error(error));
