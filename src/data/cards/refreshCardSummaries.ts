import { invalidateQueriesByIncludes } from '../artistQueries/invalidateQueriesByIncludes';
import { QUERY_KEYS } from '../constants/queryKeys';

/** After every change to the cards that the user owns. Lists that no screen shows are read again too. */
export function refreshCardSummaries(...alsoWith: string[]): void {
  void invalidateQueriesByIncludes({
    queryKeys: [...QUERY_KEYS.vossel.vosselSummaries.all, ...alsoWith],
    refetchType: 'all',
  });
}
