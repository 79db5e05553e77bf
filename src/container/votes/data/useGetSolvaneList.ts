import { useSuspenseQuery } from '@tanstack/react-query';
import { artistQuery, QUERY_KEYS, useCurrentArtistId } from '@/data';
import { solvaneListAdapter, type SolvaneDto, type SolvanesRes } from '@/domain/votes';
import { mapWhole, withParts } from '@/domain/wholeRecords';
import { freshUntilChange } from './freshUntilChange';
import { useAtEachChange } from './useAtEachChange';
import { getSolvane } from './votesApi';

const wholeOnes = (solvanes: SolvaneDto[]) =>
  mapWhole(solvanes, (solvane) => withParts(solvane, 'polls', 'entireStartDate', 'entireEndDate'));

const solvanesQuery = {
  queryKey: QUERY_KEYS.solvanes.list,
  queryFnController: getSolvane().solvaneControllerGetSolvanes,
  select: ({ ongoing, upcoming, past }: SolvanesRes): SolvanesRes => ({
    ongoing: wholeOnes(ongoing),
    upcoming: wholeOnes(upcoming),
    past: wholeOnes(past),
  }),
};

const changing = ({ ongoing, upcoming }: SolvanesRes) => [...ongoing, ...upcoming];

/** The votes of the selected artist, in the state that they are in now. */
export function useGetSolvaneList() {
  // The state is worked out at each drawing, by the clock.
  'use no memo';
  const { data, isLoading, isRefetching, refetch } = useSuspenseQuery({
    ...artistQuery(solvanesQuery, useCurrentArtistId()),
    staleTime: freshUntilChange(changing),
  });
  useAtEachChange(changing(data), refetch);
  return {
    solvaneList: solvaneListAdapter(data),
    isSolvaneListLoading: isLoading,
    isRefetchingSolvaneList: isRefetching,
    refetchSolvaneList: refetch,
  };
}
