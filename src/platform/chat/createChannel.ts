import { wait } from '@/utils/wait';
import type { ChatChannel, ChatEvent, ChatMessage, ChatState, MessageRange } from './contract';
import { SlowModeError } from './SlowModeError';

/** Beyond it the oldest messages go. */
const MESSAGE_LIMIT = 500;
/** Nobody waits longer to learn that their message has not gone out. */
const SEND_TIMEOUT_MS = 10_000;
/** The service answers a request for news after ten seconds at the latest. */
const NEWS_TIMEOUT_MS = 15_000;
const RETRY_AFTER_MS = 1000;

export interface Connection {
  ask<Answer>(operation: string, body?: object, timeout?: number): Promise<Answer>;
  /** Gives a function that tells whether the user who is connected now still is. */
  begin(): () => boolean;
  emit(event: ChatEvent): void;
}

interface WatchAnswer {
  messages: ChatMessage[];
  firstUnreadId?: string;
  waitMs: number;
  last: number;
}

interface NewsAnswer {
  events: ChatEvent[];
  last: number;
}

interface SendAnswer {
  isRefused: boolean;
  waitMs: number;
}

const endOf = (waitMs: number) => (waitMs > 0 ? Date.now() + waitMs : undefined);

export function createChannel(type: string, id: string, connection: Connection): ChatChannel {
  const listeners = new Set<() => void>();
  let state: ChatState = { messages: [] };
  let initialized = false;
  let watching: Promise<void> | undefined;
  /** Perhaps only the answer got lost. */
  let unanswered: { id: string; text: string } | undefined;

  const ask = <Answer>(operation: string, body?: object, timeout?: number) =>
    connection.ask<Answer>(operation, { type, id, ...body }, timeout);

  const change = (changes: Partial<ChatState>) => {
    state = { ...state, ...changes };
    listeners.forEach((listener) => listener());
  };

  const take = (events: ChatEvent[]) => {
    const deleted = new Set<string>();
    const added: ChatMessage[] = [];
    for (const { type: kind, message } of events) {
      if (message && kind === 'message.new') added.push(message);
      if (message && kind === 'message.deleted') deleted.add(message.id);
    }
    if (added.length > 0 || deleted.size > 0) {
      const messages = state.messages.concat(added).filter((one) => !deleted.has(one.id));
      change({ messages: messages.slice(-MESSAGE_LIMIT) });
    }
    events.forEach(connection.emit);
  };

  /** One request stays open until there is news. After a lost connection it asks for all since. */
  const follow = async (since: number, isConnected: () => boolean) => {
    let last = since;
    while (isConnected()) {
      try {
        const news = await ask<NewsAnswer>('news', { since: last }, NEWS_TIMEOUT_MS);
        if (!isConnected()) return;
        last = news.last;
        take(news.events);
      } catch {
        await wait(RETRY_AFTER_MS);
      }
    }
  };

  const load = async (presence: boolean) => {
    const isConnected = connection.begin();
    const { messages, firstUnreadId, waitMs, last } = await ask<WatchAnswer>('watch', { presence });
    if (!isConnected()) return;
    initialized = true;
    change({ messages, firstUnreadId, slowModeEndsAt: endOf(waitMs) });
    void follow(last, isConnected);
  };

  return {
    type,
    id,
    get initialized() {
      return initialized;
    },
    get state() {
      return state;
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    watch: ({ presence = false } = {}) => {
      watching ??= load(presence).catch((error: unknown) => {
        watching = undefined;
        throw error;
      });
      return watching;
    },
    query: async (range: MessageRange) => {
      const { messages } = await ask<{ messages: ChatMessage[] }>('query', { ...range });
      return messages;
    },
    send: async (text) => {
      // Sent again, the service knows it by its id. Whoever writes the same twice means it.
      const message = unanswered?.text === text ? unanswered : { id: crypto.randomUUID(), text };
      unanswered = undefined;
      const sending = ask<SendAnswer>('send', { message }, SEND_TIMEOUT_MS);
      const { isRefused, waitMs } = await sending.catch((failure: unknown) => {
        unanswered = message;
        throw failure;
      });
      change({ slowModeEndsAt: endOf(waitMs) });
      if (isRefused) throw new SlowModeError();
    },
    markRead: async () => {
      await ask('mark-read');
      change({ firstUnreadId: undefined });
    },
  };
}
