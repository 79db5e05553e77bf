import type { ArtistGroup } from './artists';
import type { Card } from './cards';
import { isGridable } from './gridPlans';

const byTime = (one: Card, other: Card) =>
  Date.parse(one.receivedAt) - Date.parse(other.receivedAt);
const byNumber = (one: Card, other: Card) =>
  one.collection.collectionNo.localeCompare(other.collection.collectionNo);

/** How the collections of a list follow one another, by the value of the server's sort. */
const orders: Record<string, (one: Card, other: Card) => number> = {
  newest: (one, other) => byTime(other, one),
  oldest: byTime,
  noAscending: byNumber,
  noDescending: (one, other) => byNumber(other, one),
};

export const cardOrder = (sort: string | null) => orders[sort ?? ''] ?? orders.newest!;

/** What a request for cards asks for. A filter that it doesn't name lets every card through. */
export function cardFilter(query: URLSearchParams, artist: ArtistGroup) {
  const list = (name: string) => query.getAll(`${name}[]`);
  const oneOf = (wanted: string[], value: string) => wanted.length === 0 || wanted.includes(value);

  const memberIds = list('memberIds');
  const members = artist.members
    .filter(({ id }) => memberIds.includes(String(id)))
    .map(({ name }) => name);
  const places = (query.get('on_offline') ?? '').split(',').filter(Boolean);
  const order = cardOrder(query.get('order') ?? query.get('sort'));

  return {
    isWanted: (card: Card): boolean => {
      const { collection, boundBy } = card;
      return (
        (memberIds.length === 0 || members.includes(collection.member)) &&
        oneOf(list('season'), collection.season) &&
        oneOf(list('class'), collection.class) &&
        oneOf(list('collectionIds'), collection.collectionId) &&
        oneOf(places, collection.issued) &&
        (query.get('transferable') !== 'true' || !boundBy) &&
        (query.get('showOnlyMinted') !== 'true' || boundBy !== 'mint-pending') &&
        (query.get('gridable') !== 'true' || isGridable(card))
      );
    },
    /** Compares two collections by their latest copies. */
    inOrder: ([one]: Card[], [other]: Card[]): number => order(one!, other!),
  };
}
