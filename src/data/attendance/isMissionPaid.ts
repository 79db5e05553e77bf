import { artistQuery } from '../artistQueries';
import { getQueryClient } from '../queryClient';
import { takeUpPackCount } from './packCount';
import { startChallengeQuery } from './startChallengeQuery';

/** Asks before money is taken for a mission: an earlier payment may have been approved meanwhile. */
export async function isMissionPaid(artistId: string, stageName: string): Promise<boolean> {
  if (await takeUpPackCount(artistId)) return true;
  const { challenge } = await getQueryClient().fetchQuery(
    artistQuery(startChallengeQuery, artistId),
  );
  return Boolean(challenge?.stages.find(({ name }) => name === stageName)?.completed);
}
