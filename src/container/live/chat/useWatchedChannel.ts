import { useEffect, useSyncExternalStore } from 'react';
import type { ChatChannel } from '@/platform/chat';
import { wait } from '@/utils/wait';

const RETRY_AFTER_MS = 2000;

/** Whether the channel can be shown. It is loaded when nobody has done so, and counts as read then. */
export function useWatchedChannel(channel: ChatChannel): boolean {
  const isReady = useSyncExternalStore(channel.subscribe, () => channel.initialized);

  useEffect(() => {
    let isHere = true;
    const watch = async () => {
      while (isHere && !channel.initialized) {
        await channel.watch({ presence: true }).catch(() => undefined);
        if (!channel.initialized) await wait(RETRY_AFTER_MS);
      }
    };
    void watch();
    return () => void (isHere = false);
  }, [channel]);

  useEffect(() => {
    // Otherwise it will be read again from there.
    if (isReady && channel.state.firstUnreadId) channel.markRead().catch(() => undefined);
  }, [channel, isReady]);

  return isReady;
}
