import { useEffect } from 'react';
import { AppLogger } from '@/core/logger';
import { deleteEndedLiveSessionScreenshotFolders } from '@/data/live/screenshots';
import type { LiveSessionItem } from '@/domain/liveSessions';

/** Frees the device of the pictures that the fan took of broadcasts which have ended. */
export function useScreenshotCleanUp(artistId: string, sessions: LiveSessionItem[]): void {
  useEffect(() => {
    const liveIds = sessions.map(({ id }) => id);
    deleteEndedLiveSessionScreenshotFolders(artistId, liveIds).catch((failure: unknown) =>
      AppLogger.error('Pictures of ended broadcasts were not deleted', failure),
    );
  }, [artistId, sessions]);
}
