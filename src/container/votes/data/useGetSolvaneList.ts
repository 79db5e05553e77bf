import { useSuspenseQuery } from '@tanstack/react-query';
import { artistQuery, QUERY_KEYS, useCurrentArtistId } from '@/data';
import { solvaneListAdapter, untilNextChange, type SolvanesRes } from '@/domain/votes';
import { getSolvane } from './votesApi';

const solvanesQuery = {
  queryKey: QUERY_KEYS.solvanes.list,
  queryFnController: getSolvane().solvaneControllerGetSolvanes,
  select: (answer: SolvanesRes) => solvaneListAdapter(answer),
};

/** The votes of the selected artist, in the state that they were in when they were read. */
export function useGetSolvaneList() {
  const { data, isLoading, isRefetching, refetch } = useSuspenseQuery({
    ...artistQuery(solvanesQuery, useCurrentArtistId()),
    // An answer like the last one is news too, since time has passed.
    structuralSharing: false,
    refetchInterval: ({ state }) =>
      state.data ? untilNextChange([...state.data.ongoing, ...state.data.upcoming]) : false,
  });
  return {
    solvaneList: data,
    isSolvaneListLoading: isLoading,
    isRefetchingSolvaneList: isRefetching,
    refetchSolvaneList: refetch,
  };
}
