import { invalidateQueriesByIncludes, QUERY_KEYS } from '@/data';
import { outdateCardCounts } from '@/data/cards';

/** After a grid has taken cards and given one. Nobody waits for it. */
export function refreshGridsAndCards(): void {
  outdateCardCounts();
  const { grids, editions, vossel } = QUERY_KEYS;
  const queryKeys = [...grids.all, ...editions.all, ...vossel.all];
  void invalidateQueriesByIncludes({ queryKeys, refetchType: 'all' });
}
