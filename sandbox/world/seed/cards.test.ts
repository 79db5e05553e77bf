/*
 * Checks that the cards dealt at the start have unique serial numbers, and that the fan holds
 * enough of the right ones to fill a grid and to combine members.
 */
import { describe, expect, it } from 'vitest';
import { Cards } from '../cards';
import { Clock } from '../clock';
import { dealFirstCards } from './cards';

describe('the first deal of cards', () => {
  // Dealt once for both tests, which only read from it.
  const clock = new Clock();
  const cards = new Cards(clock);
  const deal = dealFirstCards(cards, clock);
  const dealt = (email: string) =>
    deal
      .flatMap(([owner, tokenIds]) => (owner === email ? tokenIds : []))
      .map((tokenId) => cards.all.get(tokenId)!);

  it('gives each copy a serial number of its own within its collection', () => {
    const copies = [...cards.all.values()].map(
      (card) => `${card.collection.collectionId} ${card.vosselNo}`,
    );
    // A repeated pair of collection and number would make the set smaller than the list.
    expect(new Set(copies).size).toBe(copies.length);
    expect(dealt('collector@tavio.test')).toHaveLength(5000);
  });

  it('lets the fan fill a special grid and combine two members at once', () => {
    const held = dealt('fan@tavio.test').filter((card) => card.collection.season === 'Mirage01');
    // Cutting to three characters drops the letter, so 104P counts as 104.
    const numbers = (member: string) =>
      new Set(
        held
          .filter((card) => card.collection.member === member)
          .map((card) => card.collection.collectionNo.slice(0, 3)),
      );
    expect([...numbers('Ilvane')]).toEqual(expect.arrayContaining(['101', '102', '103', '104']));
    for (const member of ['Mireth', 'Tovelle'])
      expect([...numbers(member)]).toEqual(expect.arrayContaining(['201', '202']));
  });
});
