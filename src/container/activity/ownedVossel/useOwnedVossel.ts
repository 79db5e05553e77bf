import { useDeferredValue } from 'react';
import { useGetMyVossels } from '../data/useGetMyVossels';
import { getTop3Vossels } from './getTop3Vossels';
import { useGrouping } from './useGrouping';

/** How the cards of a user divide into groups, by default those of the signed-in user. */
export function useOwnedVossel(userId?: number, refetchOnMount = false) {
  const grouping = useGrouping();
  // The last groups stay until the next ones are there.
  const kind = useDeferredValue(grouping.selectedFilter.value);
  const { myVossels, refetchMyVossels } = useGetMyVossels(kind, userId, refetchOnMount);
  return {
    ...grouping,
    myVossels,
    refetchMyVossels,
    isWaiting: kind !== grouping.selectedFilter.value,
    top3Vossels: getTop3Vossels(myVossels.result),
  };
}
