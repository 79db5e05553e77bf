import { useSuspenseQuery } from '@tanstack/react-query';
import { getLanguageHeader } from '@/core/api';
import { QUERY_KEYS } from '@/data';
import { solvaneByIdAdapter, type SolvaneDto } from '@/domain/votes';
import { freshUntilChange } from './freshUntilChange';
import { useAtEachChange } from './useAtEachChange';
import { getSolvane } from './votesApi';

/** One vote, in the state that it is in now. */
export function useGetSolvaneById({ solvaneId }: { solvaneId: SolvaneDto['id'] }) {
  // The state is worked out at each drawing, by the clock.
  'use no memo';
  const { data, isRefetching, refetch } = useSuspenseQuery({
    queryKey: QUERY_KEYS.solvanes.detail({ solvaneId }),
    queryFn: async () =>
      (await getSolvane().solvaneControllerGetSolvane(solvaneId, getLanguageHeader())).data,
    staleTime: freshUntilChange(({ solvane }) => [solvane]),
  });
  useAtEachChange([data.solvane], refetch);
  return {
    ...solvaneByIdAdapter(data),
    isRefetchingSolvaneInfo: isRefetching,
    refetchSolvaneInfo: refetch,
  };
}
