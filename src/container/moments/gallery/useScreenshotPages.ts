/*
 * Loads screenshots page by page and appends each page to the list.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppLogger } from '@/core/logger';
import type { LiveScreenshot } from '@/data/live/screenshots';
import { useLiveVosselScreenshotStorage } from '@/data/live/useLiveVosselScreenshotStorage';

const PAGE_SIZE = 30;

/** The pictures that the fan took of a broadcast, newest first. Undefined until they are known. */
export function useScreenshotPages(liveSessionId: number) {
  const { getScreenshots } = useLiveVosselScreenshotStorage({ liveSessionId });
  const [screenshots, setScreenshots] = useState<LiveScreenshot[]>();
  // A ref, because a second call in the same render must already see that a page is loading.
  const next = useRef({ page: 0, isLoading: false, isLast: false });

  const loadMore = async () => {
    const { page, isLoading, isLast } = next.current;
    if (isLoading || isLast) return;
    next.current.isLoading = true;
    try {
      const loaded = await getScreenshots(page, PAGE_SIZE);
      // A short page is the last: 65 pictures come as 30, 30 and 5. With exactly 60, a third,
      // empty page ends it.
      next.current = { page: page + 1, isLoading: false, isLast: loaded.length < PAGE_SIZE };
      setScreenshots((former = []) => [...former, ...loaded]);
    } catch (error) {
      AppLogger.error('The pictures of a broadcast could not be listed', error);
      next.current.isLoading = false;
      // A failed first page gives an empty list, a later one keeps what is there. The page number
      // stays, so the next call tries it again.
      setScreenshots((former = []) => former);
    }
  };
  const begin = useEffectEvent(loadMore);
  useEffect(() => void begin(), []);

  return { screenshots, loadMore };
}
