import { getChallenge, type ChallengeListRes } from '@/domain/challenges';
import { useArtistSuspenseQuery, type ArtistSuspenseQueryOptions } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';

export const challengeListQuery: ArtistSuspenseQueryOptions<
  { artistId?: string },
  ChallengeListRes,
  ChallengeListRes
> = {
  queryKey: QUERY_KEYS.challenge.list,
  queryFnController: getChallenge().challengeControllerListChallenges,
  select: ({ featured }) => ({ featured: featured ?? [] }),
};

/** What the selected artist's fans can do for a card. */
export function useGetChallengeList() {
  const { data: challengeList, refetch: refetchChallengeList } =
    useArtistSuspenseQuery(challengeListQuery);
  return { challengeList, refetchChallengeList };
}
