import type { ArtistGroup } from './artists';
import type { Card } from './cards';

/** The classes whose cards can fill a grid. */
const GRIDABLE = ['First', 'Basic'];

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

/** What a request for cards asks for. A filter that it doesn't name lets every card through. */
export function cardFilter(query: URLSearchParams, artist: ArtistGroup) {
  const list = (name: string) => query.getAll(`${name}[]`);
  const oneOf = (wanted: string[], value: string) => wanted.length === 0 || wanted.includes(value);

  const memberIds = list('memberIds');
  const members = artist.members
    .filter(({ id }) => memberIds.includes(String(id)))
    .map(({ name }) => name);
  const places = (query.get('on_offline') ?? '').split(',').filter(Boolean);
  const order = orders[query.get('order') ?? query.get('sort') ?? ''] ?? orders.newest!;

  return {
    isWanted: ({ collection, boundBy }: Card): boolean =>
      (memberIds.length === 0 || members.includes(collection.member)) &&
      oneOf(list('season'), collection.season) &&
      oneOf(list('class'), collection.class) &&
      oneOf(list('collectionIds'), collection.collectionId) &&
      oneOf(places, collection.issued) &&
      (query.get('transferable') !== 'true' || !boundBy) &&
      (query.get('showOnlyMinted') !== 'true' || boundBy !== 'mint-pending') &&
      (query.get('gridable') !== 'true' ||
        (GRIDABLE.includes(collection.class) && boundBy !== 'used-for-grid')),
    /** Compares two collections by their latest copies. */
    inOrder: ([one]: Card[], [other]: Card[]): number => order(one!, other!),
  };
}
