/*
 * Keeps one JSON list in storage, to which saving appends an entry and in which checking looks for
 * one. Both read the list afresh, so they need no shared state. A failed check rejects, while a
 * failed save is only logged.
 */
import { AppLogger } from '@/core/logger';
import { ASYNC_STORAGE_KEY } from '@/core/storage';
import { keyValue } from '@/platform/keyValue';
import type { LiveSessionNotice } from '../player/LiveSessionNotice';

/** A notice's id under its member's. */
type ReadNotice = Record<string, LiveSessionNotice['id']>;

async function getReadNotices(): Promise<ReadNotice[]> {
  const text = await keyValue.get(ASYNC_STORAGE_KEY.LiveSessionLastNotice);
  return text ? (JSON.parse(text) as ReadNotice[]) : [];
}

/** Remembers on the device which of the members' notices a fan has read. */
export function useNoticeReadStatus({
  artistMemberId,
  id,
}: Pick<LiveSessionNotice, 'artistMemberId' | 'id'>) {
  const isAmong = (notices: ReadNotice[]) =>
    notices.some((notice) => notice[artistMemberId] === id);

  return {
    checkNoticeRead: async () => Boolean(id) && isAmong(await getReadNotices()),
    saveNoticeRead: async () => {
      // An empty id or 0 is neither stored nor ever found as read.
      if (!id) return;
      try {
        const notices = await getReadNotices();
        if (isAmong(notices)) return;
        const text = JSON.stringify([...notices, { [artistMemberId]: id }]);
        await keyValue.set(ASYNC_STORAGE_KEY.LiveSessionLastNotice, text);
      } catch (error) {
        AppLogger.error('Error saving notice view record:', error);
      }
    },
  };
}
