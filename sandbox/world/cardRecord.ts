import type { ClaimedVossel } from '@/domain/attendance';
import type { Vossel } from '@/domain/cards';
import { contracts } from '../chain/contracts/addresses';
import type { Card, CardCollection } from './cards';

/** The design's pictures at the sandbox's address. */
export function picturesOf(design: CardCollection, url: string) {
  const at = (path: string) => url + path;
  return {
    frontImage: at(design.frontImage),
    backImage: at(design.backImage),
    thumbnailImage: at(design.thumbnailImage),
    frontMedia: design.frontMedia && at(design.frontMedia),
    bandImageUrl: design.bandImageUrl && at(design.bandImageUrl),
  };
}

/** A card as the app reads it. */
export function cardRecord(
  { collection, tokenId, vosselNo }: Pick<Card, 'collection' | 'tokenId' | 'vosselNo'>,
  url: string,
): Vossel {
  const { issued, ...design } = collection;
  return {
    ...design,
    ...picturesOf(collection, url),
    tokenId,
    vosselNo,
    tokenAddress: contracts.VosselV1,
  };
}

/** Stands for the id of a card's collection where fans read it: "Mirage01 Ilvane 101D". */
export const readableId = ({ season, member, collectionNo }: CardCollection) =>
  `${season} ${member} ${collectionNo}`;

/** A card as a challenge shows what it has given. */
export const claimedCard = ({ collection, tokenId, vosselNo }: Card, url: string) =>
  ({
    collectionId: readableId(collection),
    collectionThumbnail: picturesOf(collection, url).thumbnailImage,
    textColor: collection.textColor,
    tokenId,
    vosselNo,
  }) satisfies ClaimedVossel;
