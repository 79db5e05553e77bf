import type { Artist } from '@/domain/artist';
import type { ChallengeListRes } from '@/domain/challenges';
import type { Me } from '@/domain/user';

/** Whether the fan has bought nothing of this artist yet. Whom nobody knows yet has no offer. */
export const getIsFirstPurchaseUser = (me: Me | undefined, { id }: Artist): boolean =>
  me?.followingArtists.find(({ name }) => name === id)?.purchaseCount === 0;

export const followChallengeId = (artistId: string) => `sns-follow-${artistId}`;

/** Whether the fan has the card for following the artist's accounts. */
export const getIsSnsChallengeClaimed = ({ featured }: ChallengeListRes, { id }: Artist): boolean =>
  featured.find((challenge) => challenge.id === followChallengeId(id))?.reward?.claimed === true;
