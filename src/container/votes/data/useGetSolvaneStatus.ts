import { useSuspenseQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/data';
import type { SolvaneDto } from '@/domain/votes';
import { getSolvane } from './votesApi';

/** What the user has done in a vote. */
export function useGetSolvaneStatus({ solvaneId }: { solvaneId: SolvaneDto['id'] }) {
  const { data } = useSuspenseQuery({
    queryKey: QUERY_KEYS.solvanes.status({ solvaneId }),
    queryFn: async () => (await getSolvane().solvaneControllerGetSolvaneVoteStatus(solvaneId)).data,
  });
  return { myVoteStatus: data.status };
}
