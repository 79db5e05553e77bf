import { BuildConfig } from '@/core/config';
import { AppLogger, StreamChatLogger, StreamVideoLogger, streamLogger } from '@/core/logger';
import { createChatClient, type ServiceUser } from '@/platform/chat';
import { createVideoClient } from '@/platform/video';
import { inOrder } from '@/utils/inOrder';

const apiKey = BuildConfig.STREAM_CHAT_API_KEY;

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

/** The process's one chat and one video client, which all live screens share. */
export const streamClient = {
  chatClient,
  videoClient,

  /** Never rejects: a screen notices a failure by the channel or the call that it does not get. */
  connect: (userToken: string, user: ServiceUser, withChat: boolean): Promise<void> =>
    next(async () => {
      if (withChat) await chatClient.connectUser(user, userToken);
      await videoClient.connectUser(user, userToken);
    }).catch((error: unknown) => AppLogger.error(error)),

  disconnect: (): Promise<void> =>
    next(async () => {
      if (chatClient.hasUser) await chatClient.disconnectUser();
      if (videoClient.hasUser) await videoClient.disconnectUser();
    }),
};
