import type { VosselSummariesRes } from '@/domain/cards';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { requireArtist } from '../world/artists';
import { picturesOf } from '../world/cardRecord';
import type { Card, Issue } from '../world/cards';
import { giveCard } from '../world/giveCard';

type Summary = VosselSummariesRes['collections'][number];

interface Gift extends Issue {
  /** The e-mail address of whoever gets it. */
  to: string;
  collectionId?: string;
  count?: number;
}

/** The cards of whoever is signed in, as the chain has them. */
const cards: Feature = ({ world, routes, url }) => {
  const summaryOf = (copies: Card[]): Summary => {
    const design = copies[0]!.collection;
    return {
      collection: {
        collectionId: design.collectionId,
        collectionNo: design.collectionNo,
        season: design.season,
        member: design.member,
        class: design.class,
        ...picturesOf(design, url),
        textColor: design.textColor,
        artist: design.artist,
        artistName: design.artist.name,
        favoritedAt: null,
      },
      vossels: copies.map(({ tokenId, receivedAt, vosselNo }) => ({
        inventory: { vosselId: tokenId, acquiredAt: receivedAt, lenticularPairTokenId: 0 },
        metadata: { vosselNo },
      })),
      count: copies.length,
    };
  };

  routes.get('/bff/v3/vossel-summaries', ({ person, query }): VosselSummariesRes => {
    const artist = requireArtist(query.get('artistId') ?? '');
    const page = Math.max(1, Number(query.get('page') ?? 1));
    const size = Number(query.get('size') ?? 30);

    const byCollection = new Map<string, Card[]>();
    const owned = world.chain.cardsOf(person.address).map((id) => world.cards.all.get(id)!);
    const latestFirst = owned
      .reverse()
      .sort((one, other) => Date.parse(other.receivedAt) - Date.parse(one.receivedAt));
    for (const card of latestFirst) {
      if (card.collection.artist.name !== artist.id) continue;
      const copies = byCollection.get(card.collection.collectionId);
      if (copies) copies.push(card);
      else byCollection.set(card.collection.collectionId, [card]);
    }
    return {
      collectionCount: byCollection.size,
      favoritedVosselCount: 0,
      collections: [...byCollection.values()].slice((page - 1) * size, page * size).map(summaryOf),
    };
  });

  routes.post('/sandbox/cards', async ({ body }) => {
    const {
      to,
      collectionId = 'vellora-mirage01-ilvane-101d',
      count = 1,
      ...issue
    } = body as unknown as Gift;
    const person = world.people.byEmail(String(to));
    if (!person) throw new ApiError(404, 'USER_NOT_FOUND');
    const given: Card[] = [];
    while (given.length < count) given.push(await giveCard(world, person, collectionId, issue));
    return { tokenIds: given.map(({ tokenId }) => tokenId) };
  });
};
export default cards;
