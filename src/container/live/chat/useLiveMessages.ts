import { useDeferredValue, useState, useSyncExternalStore } from 'react';
import type { ChatChannel, ChatMessage } from '@/platform/chat';
import { useOneAtATime } from '@/utils/useOneAtATime';

/**
 * The messages of a live chat, newest first. Whoever scrolls back holds them still: at a hundred lines a
 * second they would lose their place at once, and soon the lines themselves.
 */
export function useLiveMessages(channel: ChatChannel) {
  const latest = useSyncExternalStore(channel.subscribe, () => channel.state.messages);
  // What the fan types comes first.
  const live = useDeferredValue(latest);
  const [held, setHeld] = useState<readonly ChatMessage[]>();
  const [, loadOlder] = useOneAtATime(async () => {
    const [oldest] = held ?? [];
    if (!oldest) return;
    const older = await channel.query({ before: oldest.id }).catch(() => []);
    setHeld((messages) => messages && [...older, ...messages]);
  });

  return {
    messages: [...(held ?? live)].reverse(),
    isHeld: held !== undefined,
    hold: () => setHeld((messages) => messages ?? live),
    release: () => setHeld(undefined),
    loadOlder: () => void loadOlder(),
  };
}
