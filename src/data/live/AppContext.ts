import { createContext, useContext } from 'react';
import type { ChatChannel, ChatClient } from '@/platform/chat';

/** The live chat channel that is open now, with the message through which it was opened. */
export interface AppContextValue {
  channel?: ChatChannel;
  messageId?: string;
  chatClient: ChatClient;
  /** Makes the channel current and forgets the message. */
  setChannel(channel: ChatChannel): void;
  /** Loads the channel when it has not been loaded; a failure leaves the current one as it is. */
  setChannelWithId(channelId: string, messageId: string): Promise<void>;
}

/** No screen reads it yet. */
export const AppContext = createContext<Partial<AppContextValue>>({});

export const useAppContext = () => useContext(AppContext);
