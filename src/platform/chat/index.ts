import { TIME_LIMIT } from '@/utils/timeLimit';
import { createEvents } from '../events';
import { callService, isRefusal } from '../hosted/hostedService';
import type { ChatChannel, ChatClient, ChatEvent, LogSink } from './contract';
import { createChannel, type Connection } from './createChannel';

export type {
  ChatChannel,
  ChatClient,
  ChatEvent,
  ChatMessage,
  ChatSender,
  LogSink,
  MessageRange,
  ServiceUser,
} from './contract';
export { SlowModeError } from './SlowModeError';

const SERVICE = 'chat';
const timeout = TIME_LIMIT.reading;

export function createChatClient(apiKey: string, log: LogSink): ChatClient {
  const events = createEvents<Record<string, ChatEvent>>();
  const channels = new Map<string, ChatChannel>();
  let connected: { userId: string; token: string } | undefined;

  const forgetUser = () => {
    connected = undefined;
    channels.clear();
  };

  const connection: Connection = {
    ask: async (operation, body, limit = timeout) => {
      const asker = connected;
      const options = { bearer: asker?.token, timeout: limit };
      try {
        return await callService(SERVICE, operation, { apiKey, ...body }, options);
      } catch (failure) {
        // The token has run out. Whoever keeps the connection up sees that nobody is connected.
        if (isRefusal(failure) && connected === asker) forgetUser();
        throw failure;
      }
    },
    begin: () => {
      const atFirst = connected;
      return () => connected !== undefined && connected === atFirst;
    },
    emit: (event) => {
      events.emit(event.type, event);
      events.emit('all', event);
    },
  };

  const channel = (type: string, id: string): ChatChannel => {
    const key = `${type}:${id}`;
    const known = channels.get(key) ?? createChannel(type, id, connection);
    channels.set(key, known);
    return known;
  };

  return {
    get hasUser() {
      return connected !== undefined;
    },
    get userId() {
      return connected?.userId;
    },
    connectUser: async (user, token) => {
      await callService(SERVICE, 'connect', { apiKey, user }, { bearer: token, timeout });
      connected = { userId: user.id, token };
      log('info', `connected ${user.id}`);
    },
    disconnectUser: async () => {
      const bearer = connected?.token;
      forgetUser();
      await callService(SERVICE, 'disconnect', { apiKey }, { bearer, timeout });
      log('info', 'disconnected');
    },
    channel,
    queryChannels: async (filter) => {
      const found = await connection.ask<{ channels: { type: string; id: string }[] }>(
        'query-channels',
        { filter },
      );
      return found.channels.map(({ type, id }) => channel(type, id));
    },
    on: (type, listener) => events.on(type, listener),
  };
}
