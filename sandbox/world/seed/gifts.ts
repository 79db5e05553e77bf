/*
 * Tells the earlier history of a few cards as two moves each: first to the giver, then from the
 * giver to the present owner. It hands out nothing itself, so the owners must already have their
 * cards.
 */
import type { Chain } from '../../chain';
import type { CardMove } from '../cardMoves';
import type { Cards } from '../cards';
import { DAY } from '../clock';
import { ownedCards } from '../ownedCards';
import type { People } from '../people';

/** Cards that were somebody else's before the sandbox starts. */
const gifts = [
  { from: 'fan', to: 'paperwhale', artistId: 'vellora' },
  { from: 'fan', to: 'sango', artistId: 'vellora' },
  { from: 'haneul', to: 'fan', artistId: 'vellora' },
  { from: 'tidepool', to: 'fan', artistId: 'ondrel' },
] as const;

interface Holdings {
  people: People;
  cards: Cards;
  chain: Chain;
}

export function firstGifts(world: Holdings): CardMove[] {
  const person = (name: string) => world.people.byEmail(`${name}@tavio.test`)!;
  return gifts.flatMap(({ from, to, artistId }) => {
    const [giver, owner] = [person(from).address, person(to)];
    // Takes the third card that is not bound, so the owner needs at least three such cards of this
    // artist; with fewer, the next line throws.
    const card = ownedCards(world, owner, artistId).filter(({ boundBy }) => !boundBy)[2]!;
    // Puts the purchase six days before the gift, so a card received on the 10th was bought on the
    // 4th.
    const boughtAt = new Date(Date.parse(card.receivedAt) - 6 * DAY).toISOString();
    return [
      { card, at: boughtAt, to: giver },
      { card, at: card.receivedAt, from: giver, to: owner.address },
    ];
  });
}
