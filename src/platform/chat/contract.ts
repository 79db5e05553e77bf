export type LogSink = (level: string, message: string, ...values: unknown[]) => void;

/** A person as the chat and the video service know them. */
export interface ServiceUser {
  id: string;
  profileImage: string;
}

export interface ChatChannel {
  readonly id: string;
  readonly type: string;
  /** Whether its state has been loaded. */
  readonly initialized: boolean;
  /** Loads the state and subscribes to the channel's events. */
  watch(): Promise<void>;
}

export interface ChatClient {
  readonly hasUser: boolean;
  connectUser(user: ServiceUser, token: string): Promise<void>;
  disconnectUser(): Promise<void>;
  /** Gives the same channel each time, without asking the service. */
  channel(type: string, id: string): ChatChannel;
}
