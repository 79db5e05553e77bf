import type { Vossel } from '../cards';
import type { ClaimedSpecialVossel } from './records';

/** The special card as card views draw it. */
export function attendanceStageClaimedVosselDtoToVossel(
  claimed: ClaimedSpecialVossel | undefined,
): Vossel | undefined {
  if (!claimed) return undefined;
  const image = claimed.collectionThumbnail ?? '';
  return {
    collectionId: claimed.collectionId,
    collectionNo: '',
    season: '',
    member: '',
    class: '',
    frontImage: image,
    backImage: image,
    thumbnailImage: image,
    accentColor: claimed.accentColor ?? '',
    backgroundColor: claimed.backgroundColor ?? '',
    textColor: claimed.textColor ?? '',
    artists: [],
    tokenId: claimed.tokenId,
    vosselNo: claimed.vosselNo,
    vunoAmount: 0,
    tokenAddress: '',
  };
}
