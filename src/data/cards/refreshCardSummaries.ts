import { invalidateQueriesByIncludes } from '../artistQueries/invalidateQueriesByIncludes';
import { QUERY_KEYS, QUERY_NAME } from '../constants/queryKeys';

/** Whatever else lists cards, or counts them. What no screen shows waits until it is opened. */
export function outdateCardCounts(): void {
  const { vossel, activity } = QUERY_KEYS;
  const lists = [vossel.ownedByMe.list, activity.myVossels, activity.history];
  void invalidateQueriesByIncludes({ queryKeys: lists.map(({ fixed }) => fixed) });
  // A grid that is open shows the card that it has just given, and would lose it.
  void invalidateQueriesByIncludes({
    queryKeys: [QUERY_NAME.SPECIAL_GRID_LIST],
    refetchType: 'none',
  });
}

/** After every change to the cards that the user owns. Lists that no screen shows are read again too. */
export function refreshCardSummaries(...alsoWith: readonly unknown[]): void {
  outdateCardCounts();
  void invalidateQueriesByIncludes({
    queryKeys: [...QUERY_KEYS.vossel.vosselSummaries.all, ...alsoWith],
    refetchType: 'all',
  });
}
