import { artistQuery } from '../artistQueries';
import { getQueryClient } from '../queryClient';
import { takeUpPackCount, usePackCount } from './packCount';
import { startChallengeQuery } from './startChallengeQuery';

/** Asks before money is taken for a mission: an earlier payment may have been approved meanwhile. */
export async function isMissionPaid(artistId: string, stageName: string): Promise<boolean> {
  await takeUpPackCount();
  if (usePackCount.getState().isAwaited) return true;
  const { challenge } = await getQueryClient().fetchQuery(
    artistQuery(startChallengeQuery, artistId),
  );
  return Boolean(challenge?.stages.find(({ name }) => name === stageName)?.completed);
}
