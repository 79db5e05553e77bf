import { callService } from '../hosted/hostedService';
import type { ChatChannel, ChatClient, LogSink, ServiceUser } from './contract';

export type { ChatChannel, ChatClient, LogSink, ServiceUser } from './contract';

const SERVICE = 'chat';

export function createChatClient(apiKey: string, log: LogSink): ChatClient {
  const channels = new Map<string, ChatChannel>();
  let token: string | undefined;

  function createChannel(type: string, id: string): ChatChannel {
    let initialized = false;
    return {
      type,
      id,
      get initialized() {
        return initialized;
      },
      watch: async () => {
        await callService(SERVICE, 'watch', { apiKey, type, id }, { bearer: token });
        initialized = true;
        log('info', `watching ${type}:${id}`);
      },
    };
  }

  return {
    get hasUser() {
      return token !== undefined;
    },
    connectUser: async (user: ServiceUser, userToken: string) => {
      await callService(SERVICE, 'connect', { apiKey, user }, { bearer: userToken });
      token = userToken;
      log('info', `connected ${user.id}`);
    },
    disconnectUser: async () => {
      const bearer = token;
      token = undefined;
      channels.clear();
      await callService(SERVICE, 'disconnect', { apiKey }, { bearer });
      log('info', 'disconnected');
    },
    channel: (type, id) => {
      const key = `${type}:${id}`;
      const known = channels.get(key) ?? createChannel(type, id);
      channels.set(key, known);
      return known;
    },
  };
}
