import { useSuspenseQuery } from '@tanstack/react-query';
import { artistQuery, QUERY_KEYS, useCurrentArtistId } from '@/data';
import { solvaneListAdapter, type SolvaneDto, type SolvanesRes } from '@/domain/votes';
import { mapWhole, withParts } from '@/domain/wholeRecords';
import { freshUntilChange } from './freshUntilChange';
import { useAtEachChange } from './useAtEachChange';
import { getSolvane } from './votesApi';

const wholeOnes = (solvanes: SolvaneDto[]) =>
  mapWhole(solvanes, (solvane) => withParts(solvane, 'polls', 'entireStartDate', 'entireEndDate'));

const onlyWhole = ({ ongoing, upcoming, past }: SolvanesRes): SolvanesRes => ({
  ongoing: wholeOnes(ongoing),
  upcoming: wholeOnes(upcoming),
  past: wholeOnes(past),
});

const solvanesQuery = {
  queryKey: QUERY_KEYS.solvanes.list,
  queryFnController: getSolvane().solvaneControllerGetSolvanes,
  select: onlyWhole,
};

const changing = ({ ongoing, upcoming }: SolvanesRes) => [...ongoing, ...upcoming];

/** The votes of the selected artist, in the state that they are in now. */
export function useGetSolvaneList() {
  // The state is worked out at each drawing, by the clock.
  'use no memo';
  const { data, isLoading, isRefetching, refetch } = useSuspenseQuery({
    ...artistQuery(solvanesQuery, useCurrentArtistId()),
    // It is asked about the answer as it came.
    staleTime: freshUntilChange((answer: SolvanesRes) => changing(onlyWhole(answer))),
  });
  useAtEachChange(changing(data), refetch);
  return {
    solvaneList: solvaneListAdapter(data),
    isSolvaneListLoading: isLoading,
    isRefetchingSolvaneList: isRefetching,
    refetchSolvaneList: refetch,
  };
}
