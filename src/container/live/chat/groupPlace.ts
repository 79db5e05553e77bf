import type { ChatMessage } from '@/platform/chat';

/** Where a message stands among those that one person has sent in a row. */
export type GroupPlace = 'top' | 'middle' | 'bottom' | 'single';

export function groupPlaceOf(
  { user }: ChatMessage,
  older: ChatMessage | undefined,
  newer: ChatMessage | undefined,
): GroupPlace {
  const isFirst = older?.user.id !== user.id;
  const isLast = newer?.user.id !== user.id;
  if (isFirst) return isLast ? 'single' : 'top';
  return isLast ? 'bottom' : 'middle';
}
