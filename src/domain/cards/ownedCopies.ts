/*
 * Turns the server's list of owned copies into grid cells or into single cards. Both ways make the
 * token id a number and build `artist` from the first artist name, or from an empty text when
 * there is none.
 */
import { mapWhole } from '../wholeRecords';
import type { Vossel, VosselCollection, VosselOwnedByMeDto } from './records';
import { isNewCard } from './summaries';

/** One cell for each copy, also where the user owns several of a collection. */
export const getMyVosselsResToVosselCollection = (
  vossels: VosselOwnedByMeDto[],
): VosselCollection[] =>
  mapWhole(vossels, ({ tokenId, vosselNo, receivedAt, lenticularPairTokenId, ...design }) => {
    // A cell holds exactly one copy here, so this flag and the next serve both the cell and the
    // copy inside it.
    const isNew = isNewCard(receivedAt);
    const isLenticular = Boolean(lenticularPairTokenId);
    return {
      ...design,
      artist: { name: design.artists[0] ?? '', category: design.artistCategory },
      count: 1,
      vosselCount: 1,
      isNew,
      isLenticular,
      isPined: false,
      pinedVosselCount: 0,
      vossels: [{ vosselId: Number(tokenId), vosselNo, isNew, isLenticular }],
    };
  });

/**
 * Keeps the reason why a copy cannot be transferred, which `Vossel` has no field for.
 */
type OwnedCopy = Vossel & Pick<VosselOwnedByMeDto, 'nonTransferableReason'>;

export const vosselOwnedByMeDtoToVossel = ({
  artistCategory,
  ...card
}: VosselOwnedByMeDto): OwnedCopy => ({
  ...card,
  tokenId: Number(card.tokenId),
  artist: { name: card.artists[0] ?? '', category: artistCategory },
});
