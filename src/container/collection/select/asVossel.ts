import type { Vossel, VosselCollection, VosselCopy } from '@/domain/cards';

/** A collection in the shape of a card, for whoever needs its design and no certain copy. */
export const collectionAsVossel = (collection: VosselCollection) => ({
  ...collection,
  tokenId: 0,
  vunoAmount: 0,
  tokenAddress: '',
  accentColor: '',
  backgroundColor: '',
});

/** One copy of a collection as a card. */
export const copyAsVossel = (
  collection: VosselCollection,
  { vosselId, vosselNo }: VosselCopy,
): Vossel => ({ ...collectionAsVossel(collection), tokenId: vosselId, vosselNo });
