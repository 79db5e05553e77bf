/*
 * Checks how cards join pairs, with a card written as a short text such as "Mireth 202 7". The
 * text becomes a placed card and a slot, placeCard is tried with them, and the outcome is turned
 * back into text, so that a row of the table can be read at a glance.
 */
import { expect, test } from 'vitest';
import { getSlots, NO_PAIRS, placeCard, removeCard, slotFor, type UnitGridPairs } from './pairs';

const slots = [
  { no: 201, collections: [] },
  { no: 202, collections: [] },
];
/** "Mireth 202 7": the member, the card's number and its token. */
function card(text: string) {
  const [member = '', no, token] = text.split(' ');
  return {
    slot: slotFor(slots, { collectionNo: `${no}D` }),
    placed: { tokenId: Number(token), member, name: text, frontImage: '' },
  };
}
const place = (pairs: UnitGridPairs, text: string) => {
  const { placed, slot } = card(text);
  return placeCard(pairs, placed, slot);
};
/**
 * The cast hides a refusal, so the texts must be acceptable in the order given; otherwise the next
 * placeCard would get a string for its pairs.
 */
const after = (...texts: string[]) =>
  texts.reduce((pairs, text) => place(pairs, text) as UnitGridPairs, NO_PAIRS);
const names = (pairs: UnitGridPairs | string) =>
  typeof pairs === 'string'
    ? pairs
    : pairs.map(([first, second]) => [first?.name, second?.name].join('+'));

// The third row fills a taken slot too, but the token is compared first, hence 'duplicate'. In the
// last row neither pair is Ilvane's or empty.
test.each([
  [['Mireth 202 1'], 'Mireth 201 2', ['Mireth 201 2+Mireth 202 1', '+']],
  [['Mireth 202 1'], 'Tovelle 202 2', ['+Mireth 202 1', '+Tovelle 202 2']],
  [['Mireth 201 1'], 'Mireth 201 1', 'duplicate'],
  [['Mireth 201 1'], 'Mireth 201 2', 'cannotCombine'],
  [['Mireth 201 1', 'Tovelle 201 2'], 'Ilvane 202 3', 'cannotCombine'],
])('after %j, %s gives %j', (before, next, expected) => {
  expect(names(place(after(...before), next))).toEqual(expected);
});

test('a pair that has lost its last card is the next member’s, and slots are sent pair by pair', () => {
  const left = removeCard(after('Mireth 201 1', 'Tovelle 202 2'), card('Mireth 201 1').placed);
  const pairs = place(left, 'Ilvane 201 3') as UnitGridPairs;
  expect(names(pairs)).toEqual(['Ilvane 201 3+', '+Tovelle 202 2']);
  expect(getSlots(place(pairs, 'Ilvane 202 4') as UnitGridPairs, slots)).toEqual([
    { no: 201, tokenIdToUse: 3 },
    { no: 202, tokenIdToUse: 4 },
    { no: 202, tokenIdToUse: 2 },
  ]);
});
