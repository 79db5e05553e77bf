import type { GridCompleteSlot, GridSlot } from '@/domain/grids';

/** One of the fan's cards, in a slot. */
export interface PlacedCard {
  tokenId: number;
  member: string;
  /** As screen readers speak it. */
  name: string;
  frontImage: string;
}

/** Two cards of one member, in the order of the grid's slots. */
type UnitGridPair = readonly [first?: PlacedCard, second?: PlacedCard];
export type UnitGridPairs = readonly [UnitGridPair, UnitGridPair];

export const NO_PAIRS: UnitGridPairs = [[], []];

export const placedCards = (pairs: UnitGridPairs): PlacedCard[] =>
  pairs.flat().filter((card) => card !== undefined);

export const memberOf = ([first, second]: UnitGridPair): string | undefined =>
  (first ?? second)?.member;

/** Which slot of a pair takes the card: its number begins with the slot's. */
export const slotFor = (slots: readonly GridSlot[], { collectionNo }: { collectionNo: string }) =>
  slots.findIndex(({ no }) => no === Number(collectionNo.slice(0, 3)));

const change = (
  pairs: UnitGridPairs,
  place: (at: number, slot: number) => PlacedCard | undefined,
) => pairs.map((_, at) => [place(at, 0), place(at, 1)]) as unknown as UnitGridPairs;

/** Puts a card into its member's pair, or begins a pair with it. Tells why when that can't be. */
export function placeCard(
  pairs: UnitGridPairs,
  card: PlacedCard,
  slot: number,
): UnitGridPairs | 'duplicate' | 'cannotCombine' {
  if (placedCards(pairs).some(({ tokenId }) => tokenId === card.tokenId)) return 'duplicate';
  const members = pairs.map(memberOf);
  const pair = members.indexOf(members.includes(card.member) ? card.member : undefined);
  if (pair < 0 || pairs[pair]![slot]) return 'cannotCombine';
  return change(pairs, (at, place) => (at === pair && place === slot ? card : pairs[at]![place]));
}

export const removeCard = (pairs: UnitGridPairs, { tokenId }: PlacedCard): UnitGridPairs =>
  change(pairs, (at, place) => {
    const card = pairs[at]![place];
    return card?.tokenId === tokenId ? undefined : card;
  });

export const getSlots = (pairs: UnitGridPairs, slots: readonly GridSlot[]): GridCompleteSlot[] =>
  pairs.flatMap((pair) =>
    slots.flatMap(({ no }, at) => (pair[at] ? { no, tokenIdToUse: pair[at].tokenId } : [])),
  );
