/*
 * Reads what the user has done in one vote, cached under a key that is made from the vote's id.
 */
import { queryOptions, useSuspenseQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/data';
import type { SolvaneDto } from '@/domain/votes';
import { getSolvane } from './votesApi';

export const solvaneStatusQuery = (solvaneId: SolvaneDto['id']) =>
  queryOptions({
    queryKey: QUERY_KEYS.solvanes.status({ solvaneId }),
    // The id goes into both the request and the key, so each vote has its own cached answer.
    queryFn: async () => (await getSolvane().solvaneControllerGetSolvaneVoteStatus(solvaneId)).data,
  });

/** What the user has done in a vote. */
export function useGetSolvaneStatus({ solvaneId }: { solvaneId: SolvaneDto['id'] }) {
  const { data } = useSuspenseQuery(solvaneStatusQuery(solvaneId));
  return { myVoteStatus: data.status };
}
