import { useState } from 'react';
import { streamClient } from '@/core/live/streamClient';
import type { ChatChannel } from '@/platform/chat';
import type { AppContextValue } from './AppContext';

const { chatClient } = streamClient;

/** The state behind `AppContext`, which lives as long as the app's root. */
export function useLiveChat(): AppContextValue {
  const [current, setCurrent] = useState<{ channel?: ChatChannel; messageId?: string }>({});
  const [actions] = useState(() => ({
    chatClient,
    setChannel: (channel: ChatChannel) => setCurrent({ channel }),
    setChannelWithId: async (channelId: string, messageId: string) => {
      const channel = chatClient.channel('livestream', channelId);
      if (!channel.initialized) await channel.watch();
      setCurrent({ channel, messageId });
    },
  }));
  return { ...current, ...actions };
}
