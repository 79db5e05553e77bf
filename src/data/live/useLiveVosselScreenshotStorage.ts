import { useCallback, useEffect } from 'react';
import { useArtistStore } from '@/stores';
import {
  getLatestLiveScreenshot,
  getLiveScreenshotsByLiveSessionId,
  invalidateCache,
  spareLiveScreenshots,
} from './screenshots';

/** Keeps a session's pictures on the device while the caller's page exists, also after the broadcast. */
export function useSpareLiveScreenshots(liveSessionId: number | undefined): void {
  useEffect(
    () => (liveSessionId === undefined ? undefined : spareLiveScreenshots(liveSessionId)),
    [liveSessionId],
  );
}

/** The pictures that the fan took of one broadcast of the selected artist. They stay while it is in use. */
export function useLiveVosselScreenshotStorage({ liveSessionId }: { liveSessionId?: number }) {
  const artistId = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.id);
  useSpareLiveScreenshots(liveSessionId);

  const getLatestScreenshot = useCallback(
    async () =>
      artistId && liveSessionId ? getLatestLiveScreenshot(artistId, liveSessionId) : undefined,
    [artistId, liveSessionId],
  );
  const getScreenshots = useCallback(
    async (page = 0, size = 30) =>
      artistId && liveSessionId
        ? getLiveScreenshotsByLiveSessionId(artistId, liveSessionId, page, size)
        : [],
    [artistId, liveSessionId],
  );
  const clearCache = useCallback(() => {
    if (liveSessionId) invalidateCache(liveSessionId);
  }, [liveSessionId]);

  return { getLatestScreenshot, getScreenshots, clearCache };
}
