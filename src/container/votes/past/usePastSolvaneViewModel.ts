/*
 * Takes the past votes out of useGetSolvaneList and wraps its refetch so that callers get no
 * promise.
 */
import { useGetSolvaneList } from '../data/useGetSolvaneList';

export function usePastSolvaneViewModel() {
  const { solvaneList, isRefetchingSolvaneList, refetchSolvaneList } = useGetSolvaneList();
  return {
    pastSolvaneList: solvaneList.pastSolvanes,
    isRefetching: isRefetchingSolvaneList,
    onRefresh: () => void refetchSolvaneList(),
  };
}
