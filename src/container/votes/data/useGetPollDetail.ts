/*
 * Loads a poll's details in the app's language, suspending the caller until they are there.
 */
import { useSuspenseQuery } from '@tanstack/react-query';
import { getLanguageHeader } from '@/core/api';
import { QUERY_KEYS } from '@/data';
import { pollDetailAdapter } from '@/domain/votes';
import { getPoll } from './votesApi';

/** One poll with its choices. */
export function useGetPollDetail({ pollId }: { pollId: number }) {
  const { data } = useSuspenseQuery({
    queryKey: QUERY_KEYS.polls.detail({ pollId }),
    // The cache keeps the raw answer; select adapts it for the caller.
    queryFn: async () =>
      (await getPoll().pollControllerGetPollDetails(pollId, getLanguageHeader())).data,
    select: pollDetailAdapter,
  });
  return data;
}
