/*
 * Flattens the server's record of one owned copy into the entity that card views use, and passes a
 * missing record on as null.
 */
import type { OwnedByMeRes, VosselEntity } from './records';

export function getOwnedByMeResToVosselEntity(
  owned: OwnedByMeRes | null | undefined,
): VosselEntity | null {
  if (!owned) return null;
  // Taken out by name so that the nested `inventory` and the server's `isFavorited` do not travel
  // along in `card`.
  const { inventory, isFavorited, artist, transferable, ...card } = owned;
  // The server sends null for no pair, but the entity's field is optional and knows only
  // undefined.
  const lenticularPairTokenId = inventory.lenticularPairTokenId ?? undefined;
  return {
    ...card,
    tokenId: inventory.vosselId,
    usedForGrid: inventory.usedForGrid,
    mintedAt: inventory.mintedAt,
    receivedAt: inventory.acquiredAt,
    transferable,
    isTransferable: transferable,
    lenticularPairTokenId,
    isLenticular: Boolean(lenticularPairTokenId),
    artists: [artist.name],
    artist: { name: artist.name, category: artist.category },
    isPined: isFavorited,
  };
}
