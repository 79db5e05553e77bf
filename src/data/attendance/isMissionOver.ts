import { artistQuery } from '../artistQueries';
import { getQueryClient } from '../queryClient';
import { startChallengeQuery } from './startChallengeQuery';
import { isPackUncounted } from './uncountedPack';

/**
 * Asks before money is taken for a mission: its time may have run out, or an earlier payment may have been
 * approved meanwhile.
 */
export async function isMissionOver(artistId: string, stageName: string): Promise<boolean> {
  if (await isPackUncounted(artistId)) return true;
  const { challenge } = await getQueryClient().fetchQuery(
    artistQuery(startChallengeQuery, artistId),
  );
  if (!challenge || Date.parse(challenge.endAt) <= Date.now()) return true;
  return Boolean(challenge.stages.find(({ name }) => name === stageName)?.completed);
}
