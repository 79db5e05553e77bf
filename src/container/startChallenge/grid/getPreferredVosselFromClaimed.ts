/*
 * Builds a full card from the little a claimed mission holds, so that the slot can draw it like
 * any other card.
 */
import { tavioColors } from '@/design-system/tokens';
import type { AttendanceStage } from '@/domain/attendance';
import type { Vossel } from '@/domain/cards';

/** The card that a mission has given, as its slot draws it. */
export function getPreferredVosselFromClaimed({
  claimedVossel,
  reward,
}: Pick<AttendanceStage, 'claimedVossel' | 'reward'>): Vossel | undefined {
  // A mission without a claimed card gives undefined, and its slot then shows just the number.
  if (!claimedVossel) return undefined;
  // Season, member, class and artist come from the reward's first collection. Without one they are
  // left empty.
  const collection = reward.collections?.[0];
  // The thumbnail is the one image at hand, so it stands in for front and back too.
  const image = claimedVossel.collectionThumbnail ?? '';
  return {
    collectionId: claimedVossel.collectionId,
    collectionNo: collection?.collectionNo ?? '',
    season: collection?.season ?? '',
    member: collection?.member ?? '',
    class: collection?.class ?? '',
    frontImage: image,
    backImage: image,
    thumbnailImage: image,
    accentColor: tavioColors.Mono900,
    backgroundColor: tavioColors.Mono900,
    textColor: claimedVossel.textColor ?? '',
    artists: collection?.artist ? [collection.artist.name] : [],
    tokenId: Number(claimedVossel.tokenId ?? 0),
    vosselNo: claimedVossel.vosselNo,
    vunoAmount: 0,
    tokenAddress: '',
  };
}
