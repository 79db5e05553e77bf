import { artistQuery, getQueryClient } from '@/data';
import { startChallengeQuery } from '@/data/attendance';
import { ownedCardQuery } from '@/data/cards';
import { getOwnedByMeResToVosselEntity, type Vossel } from '@/domain/cards';

/** The special card that an artist's challenge has given, if one has. */
export async function readSpecialVossel(artistId: string): Promise<Vossel | null> {
  const cache = getQueryClient();
  const { challenge } = await cache.fetchQuery(artistQuery(startChallengeQuery, artistId));
  const card = await cache.fetchQuery(ownedCardQuery(challenge?.claimedVossel?.tokenId));
  return getOwnedByMeResToVosselEntity(card);
}
