import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { AppLogger } from '@/core/logger';
import { deleteEndedLiveSessionScreenshotFolders } from '@/data/live/screenshots';
import { liveSessionsQuery } from '@/data/liveSessions';
import type { LiveSessionRecord } from '@/domain/liveSessions';
import { mapWhole } from '@/domain/wholeRecords';

const idsOf = (sessions: LiveSessionRecord[]) => mapWhole(sessions, ({ id }) => id);

/** Frees the device of the pictures that the fan took of broadcasts which have ended. */
export function useScreenshotCleanUp(artistId: string): void {
  // The tab leaves out a broadcast that it can't show, but it's on air all the same.
  const { data: liveIds } = useQuery({ ...liveSessionsQuery(artistId), select: idsOf });
  useEffect(() => {
    if (!liveIds) return;
    deleteEndedLiveSessionScreenshotFolders(artistId, liveIds).catch((failure: unknown) =>
      AppLogger.error('Pictures of ended broadcasts were not deleted', failure),
    );
  }, [artistId, liveIds]);
}
