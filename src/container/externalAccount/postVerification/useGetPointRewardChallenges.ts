import { QUERY_KEYS, useArtistSuspenseQuery, useCurrentArtistId } from '@/data';
import { getPoint, type PointRewardChallenge } from '@/domain/points';

/** For `artistQuery`, where a page reads it together with others. */
export const pointRewardChallengesQuery = {
  queryKey: QUERY_KEYS.point.getPointRewardChallenges,
  queryFnController: (params: { artistId: string }) =>
    getPoint().pointControllerGetPointRewardChallenges(params),
};

/** What the artist's fans get for a post elsewhere, and what it has to reach. */
export function useGetPointRewardChallenges({
  kind,
  subKind,
}: Pick<PointRewardChallenge, 'kind' | 'subKind'>) {
  const artistId = useCurrentArtistId();
  const { data } = useArtistSuspenseQuery(pointRewardChallengesQuery);
  const challenge = data.challenges.find(
    (one) => one.artistId === artistId && one.kind === kind && one.subKind === subKind,
  );
  const valueOf = (name: string) =>
    challenge?.conditions.find(({ field }) => field === name)?.value;
  return {
    rewardAmount: challenge?.rewardAmount,
    retweetCount: valueOf('retweetCount') ?? 0,
    mentions: valueOf('mentions') ?? '',
  };
}
