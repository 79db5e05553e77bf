/*
 * Turns the server's collection summaries into grid cells. Each adapter ends in `toCell`, which
 * maps the copies with `toCopy` and derives the cell's flags from them. The lenticular adapter
 * removes paired copies one by one, whereas the sending adapter drops a whole collection as soon
 * as one copy is paired. The number of pinned collections is not part of a summary, so the caller
 * passes it in and it is repeated in every cell.
 */
import { getPastTimeGapFromNow_Hours } from '@/utils/time';
import type { VosselCollection, VosselCopy, VosselSummary } from './records';

const NEW_FOR_HOURS = 24;

/**
 * The limit itself is excluded: a gap of 23 hours is new, one of 24 is not.
 */
export const isNewCard = (receivedAt: string): boolean =>
  getPastTimeGapFromNow_Hours(receivedAt) < NEW_FOR_HOURS;

/** The card for which a partner is being chosen. */
export interface BaseVossel {
  vosselId: number;
  /**
   * Leaves out the whole collection, not just the base copy. Without a base, no collection is left
   * out.
   */
  collectionId: string;
}

/**
 * The server sends 0 for no pair, so the id itself can serve as the flag.
 */
const isPaired = ({ inventory }: VosselSummary['vossels'][number]) =>
  Boolean(inventory.lenticularPairTokenId);

const toCopy = (copy: VosselSummary['vossels'][number]): VosselCopy => ({
  vosselId: copy.inventory.vosselId,
  vosselNo: copy.metadata.vosselNo,
  isNew: isNewCard(copy.inventory.acquiredAt),
  isLenticular: isPaired(copy),
});

/**
 * Takes the pinned count first, so that the function it returns can be handed straight to `map`.
 */
const toCell =
  (pinedVosselCount: number) =>
  ({ collection, vossels, count }: VosselSummary): VosselCollection => {
    // Separated from `design` because a cell has `artists` and `isPined` in place of `artistName`
    // and `favoritedAt`.
    const { artistName, artist, favoritedAt, ...design } = collection;
    const copies = vossels.map(toCopy);
    // `count` is the length of the list and `vosselCount` the server's number, so the two can
    // differ. One new or paired copy is enough to mark the whole cell.
    return {
      ...design,
      artists: [artistName],
      artist: { name: artist.name, category: artist.category },
      count: copies.length,
      vosselCount: count,
      isNew: copies.some(({ isNew }) => isNew),
      isLenticular: copies.some(({ isLenticular }) => isLenticular),
      isPined: Boolean(favoritedAt),
      pinedVosselCount,
      vossels: copies,
    };
  };

/** One cell for each collection that the user owns. */
export const vosselSummariesAdapter = (
  summaries: VosselSummary[],
  pinedVosselCount: number,
): VosselCollection[] => summaries.map(toCell(pinedVosselCount));

/** Only what can become a lenticular together with the base card: other collections' unpaired copies. */
export const lenticularVosselSummariesAdapter = (
  summaries: VosselSummary[],
  pinedVosselCount: number,
  base?: BaseVossel,
): VosselCollection[] =>
  summaries
    .filter(({ collection }) => collection.collectionId !== base?.collectionId)
    .map((summary) => {
      // Of three copies with one paired, two go on. If all are paired the count becomes 0, and the
      // filter below drops the collection.
      const vossels = summary.vossels.filter((copy) => !isPaired(copy));
      // A new object leaves the caller's summary untouched, and the new `count` keeps
      // `vosselCount` in step with the copies that remain.
      return { ...summary, vossels, count: vossels.length };
    })
    .filter(({ count }) => count > 0)
    .map(toCell(pinedVosselCount));

/** Only what can be sent to another user: neither pinned nor paired. */
export const activitySendVosselSummariesAdapter = (
  summaries: VosselSummary[],
  pinedVosselCount: number,
): VosselCollection[] =>
  summaries
    .filter(({ collection, vossels }) => !collection.favoritedAt && !vossels.some(isPaired))
    .map(toCell(pinedVosselCount));
