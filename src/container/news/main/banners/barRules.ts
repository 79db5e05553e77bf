import type { Artist } from '@/domain/artist';
import type { ChallengeListRes } from '@/domain/challenges';
import { isAttendanceItem, type NewsSection } from '@/domain/newsSections';
import type { Me } from '@/domain/user';

/** Whether the fan has bought nothing of this artist yet. Whom nobody knows yet has no offer. */
export const getIsFirstPurchaseUser = (me: Me | undefined, { id }: Pick<Artist, 'id'>): boolean =>
  me?.followingArtists.find(({ name }) => name === id)?.purchaseCount === 0;

export const followChallengeId = (artistId: string) => `sns-follow-${artistId}`;

/** Whether the fan has the card for following the artist's accounts. */
export const getIsSnsChallengeClaimed = (
  { featured }: ChallengeListRes,
  { id }: Pick<Artist, 'id'>,
): boolean =>
  featured.find((challenge) => challenge.id === followChallengeId(id))?.reward?.claimed === true;

interface Known {
  section: NewsSection;
  artist: Pick<Artist, 'id' | 'wasReleased'>;
  me?: Me;
  /** Without it nothing is said of the challenge. */
  challengeList?: ChallengeListRes;
}

/** Which banners the fan sees. The check-in comes before the first purchase. */
export function chooseBanners({ section, artist, me, challengeList }: Known) {
  const attendance = section.contents?.find(isAttendanceItem);
  return {
    attendance,
    isOffered: !attendance && artist.wasReleased !== false && getIsFirstPurchaseUser(me, artist),
    canFollow: challengeList !== undefined && !getIsSnsChallengeClaimed(challengeList, artist),
  };
}
