import type { VosselSummariesRes } from '@/domain/cards';
import type { Feature } from '../feature';
import { requireArtist } from '../world/artists';
import { picturesOf } from '../world/cardRecord';
import type { Card } from '../world/cards';

type Summary = VosselSummariesRes['collections'][number];

/** The cards of whoever is signed in, as the chain has them. */
const cards: Feature = ({ world, routes, url }) => {
  const receivedAt = new Map<number, string>();
  world.chain.onCardTransfer(({ tokenId }) => receivedAt.set(tokenId, world.clock.iso()));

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
      vossels: copies.map(({ tokenId, mintedAt, vosselNo }) => ({
        inventory: {
          vosselId: tokenId,
          acquiredAt: receivedAt.get(tokenId) ?? mintedAt,
          lenticularPairTokenId: 0,
        },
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
    // The latest received first.
    for (const tokenId of world.chain.cardsOf(person.address).reverse()) {
      const card = world.cards.all.get(tokenId);
      if (card?.collection.artist.name !== artist.id) continue;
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
};
export default cards;
