/*
 * Marks the point queries as stale and fetches them again when the page gains focus, when the app
 * comes back to the front, and whenever the page calls onRefreshPoint. All three share one
 * callback and one isRefreshing flag.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { AppLogger } from '@/core/logger';
import { invalidateArtistQueries, QUERY_KEYS } from '@/data';
import { shell } from '@/platform/shell';

/** Keeps the points fresh: they change on other pages, and on the web. */
export function useRefreshPoint() {
  const [isRefreshing, setIsRefreshing] = useState(false);

  // Failures end in the log, so this doesn't reject on a failed refetch and the callers below can
  // drop its promise.
  const onRefreshPoint = useCallback(async () => {
    setIsRefreshing(true);
    try {
      await invalidateArtistQueries({ queryKeys: QUERY_KEYS.point.get, refetchType: 'all' });
    } catch (failure) {
      AppLogger.warn('The points could not be read again', failure);
    }
    setIsRefreshing(false);
  }, []);

  // The void matters: a focus effect may return only a cleanup function, not a promise.
  useFocusEffect(useCallback(() => void onRefreshPoint(), [onRefreshPoint]));

  useEffect(() => {
    // The last state is remembered so that only a change into 'active' refreshes, as in background
    // then active, not a repeated 'active'.
    let last = shell.appState();
    return shell.onAppState((state) => {
      if (state === 'active' && last !== 'active') void onRefreshPoint();
      last = state;
    });
  }, [onRefreshPoint]);

  return { isRefreshing, onRefreshPoint };
}
