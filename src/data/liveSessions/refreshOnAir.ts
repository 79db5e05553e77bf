import { invalidateQueriesByIncludes } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';

const { all } = QUERY_KEYS.liveSessions;

/** Reads anew who is on air, once somebody no longer is. */
export function refreshOnAir(): void {
  void invalidateQueriesByIncludes({
    queryKeys: [
      [...all, 'list'],
      [...all, 'on-air'],
    ],
    // Also what no screen shows: the next one would show the old broadcast first.
    refetchType: 'all',
  });
}
