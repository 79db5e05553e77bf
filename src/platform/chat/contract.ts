export type LogSink = (level: string, message: string, ...values: unknown[]) => void;

/** A person as the chat and the video service know them. */
export interface ServiceUser {
  id: string;
  profileImage: string;
}

export interface ChatSender {
  /** "user_" and the id that the person has in the app. */
  id: string;
  name: string;
  role: string;
  /** The address of their profile image; empty without one. */
  image: string;
}

export interface ChatMessage {
  id: string;
  text: string;
  user: ChatSender;
  /** ISO 8601 */
  createdAt: string;
}

/**
 * Something that happened in a channel: "message.new", "message.deleted", "user.banned",
 * "user.presence.changed", or what the server makes up.
 */
export interface ChatEvent {
  type: string;
  /** Whom it is about. */
  user?: { id: string; online?: boolean };
  /** When a ban ends; absent when it has no end. */
  expiration?: string;
  /** What an event of the server's own carries. */
  text?: string;
  message?: ChatMessage;
}

/** What a channel shows at a moment. Each change makes a new one. */
export interface ChatState {
  /** The newest ones, oldest first. */
  messages: readonly ChatMessage[];
  /** The oldest message that the user had not read when the channel was watched. */
  firstUnreadId?: string;
  /** Until when slow mode keeps the user from sending the next message, in the phone's own time. */
  slowModeEndsAt?: number;
}

/** Messages before one, after one, or from one on, which is part of them; without any the newest. */
export interface MessageRange {
  before?: string;
  after?: string;
  from?: string;
  limit?: number;
}

export interface ChatChannel {
  readonly id: string;
  readonly type: string;
  /** Whether its state has been loaded. */
  readonly initialized: boolean;
  readonly state: ChatState;
  /** Tells of each new state, at most five times a second however many people write. */
  subscribe(listener: () => void): () => void;
  /**
   * Loads the state and follows the channel's events, also through a lost connection. With `presence`
   * the events tell who comes and goes.
   */
  watch(options?: { presence?: boolean }): Promise<void>;
  /** Some of the messages that the service has kept, oldest first. */
  query(range: MessageRange): Promise<ChatMessage[]>;
  /** Resolves once the service has the message. Rejects with `SlowModeError` when it comes too soon. */
  send(text: string): Promise<void>;
  markRead(): Promise<void>;
}

/** Which channel to look for, and who has to belong to it. */
export interface ChannelFilter {
  /** "livestream:" and the channel's id. */
  cid: string;
  member: string;
}

export interface ChatClient {
  readonly hasUser: boolean;
  /** Who is connected. */
  readonly userId: string | undefined;
  connectUser(user: ServiceUser, token: string): Promise<void>;
  disconnectUser(): Promise<void>;
  /** Gives the same channel each time, without asking the service. */
  channel(type: string, id: string): ChatChannel;
  queryChannels(filter: ChannelFilter): Promise<ChatChannel[]>;
  /** Hears of one kind of event in the channels that are watched, or of all with "all". */
  on(type: string, listener: (event: ChatEvent) => void): () => void;
}
