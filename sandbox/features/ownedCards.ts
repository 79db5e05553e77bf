/*
 * Lists the cards of the signed-in person, filtered, sorted and cut into pages. Artists are
 * narrowed down first, so cards are gathered only for those asked for; the other filters then look
 * at the collection of each card. Only the cards of the final page are turned into records.
 */
import type { MyVosselsRes, VosselOwnedByMeDto } from '@/domain/cards';
import type { Feature } from '../feature';
import { artists } from '../world/artists';
import { cardOrder } from '../world/cardFilter';
import { cardRecord } from '../world/cardRecord';
import type { Card } from '../world/cards';
import { isGridable } from '../world/gridPlans';
import { ownedCards as cardsOf } from '../world/ownedCards';

/** The cards of whoever is signed in, copy by copy. */
const ownedCards: Feature = ({ world, routes, url }) => {
  const toRecord = (card: Card): VosselOwnedByMeDto => {
    // The artist and the front media are taken out so that the spread doesn't send them. Of the
    // artist only the category goes back in, and the token id returns as text.
    const { artist, frontMedia, tokenId, ...record } = cardRecord(card, url);
    return {
      ...record,
      artistCategory: artist!.category,
      tokenId: String(tokenId),
      receivedAt: card.receivedAt,
      lenticularPairTokenId: card.pairedWith,
      nonTransferableReason: card.boundBy,
    };
  };

  routes.get('/bff/v3/owned-by/me', ({ person, query }): MyVosselsRes => {
    // A missing parameter falls back to the value itself and so lets it through. A given one may
    // hold several values, split at a comma and a space: 'A, B' admits A and B.
    const isAsked = (name: string, value: string) =>
      (query.get(name) ?? value).split(', ').includes(value);
    const order = cardOrder(query.get('sort'));
    const found = artists
      .filter(({ id }) => isAsked('artist', id))
      .flatMap(({ id }) => cardsOf(world, person, id))
      .filter(
        (card) =>
          isAsked('collection', card.collection.collectionId) &&
          isAsked('member', card.collection.member) &&
          isAsked('class', card.collection.class) &&
          isAsked('season', card.collection.season) &&
          (query.get('gridable') !== 'true' || isGridable(card)),
      )
      .sort(order);
    // The cursor is an offset into the sorted result, so the next request must repeat the same
    // filters and sort. With 75 cards and start_after=30, the page ends at 60, hasNext is true and
    // nextStartAfter is '60'.
    const start = Number(query.get('start_after') ?? 0);
    const end = start + Number(query.get('limit') ?? 30);
    return {
      vossels: found.slice(start, end).map(toRecord),
      hasNext: end < found.length,
      nextStartAfter: String(end),
    };
  });
};
export default ownedCards;
