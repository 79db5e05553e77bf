import type { Vossel } from '@/domain/cards';
import { contracts } from '../chain/contracts/addresses';
import type { Card } from './cards';

/** A card as the app reads it, its pictures at the sandbox's address. */
export function cardRecord({ collection, tokenId, vosselNo }: Card, url: string): Vossel {
  const { issued, ...design } = collection;
  const at = (path: string) => url + path;
  return {
    ...design,
    frontImage: at(design.frontImage),
    backImage: at(design.backImage),
    thumbnailImage: at(design.thumbnailImage),
    frontMedia: design.frontMedia && at(design.frontMedia),
    bandImageUrl: design.bandImageUrl && at(design.bandImageUrl),
    tokenId,
    vosselNo,
    tokenAddress: contracts.VosselV1,
  };
}
