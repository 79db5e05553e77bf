import type { OwnedByMeRes, VosselSummariesRes, VosselSummary } from '@/domain/cards';
import { contracts } from '../chain/contracts/addresses';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { requireArtist } from '../world/artists';
import { picturesOf } from '../world/cardRecord';
import type { Card, Issue } from '../world/cards';
import { giveCard } from '../world/giveCard';
import { cardFilter } from '../world/cardFilter';
import { ownedCards, requireOwnCard } from '../world/ownedCards';

interface Gift extends Issue {
  /** The e-mail address of whoever gets it. */
  to: string;
  collectionId?: string;
  count?: number;
}

/** The cards of whoever is signed in, as the chain has them. */
const cards: Feature = ({ world, routes, url }) => {
  const summaryOf = (copies: Card[], pinnedAt: string | undefined): VosselSummary => {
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
        favoritedAt: pinnedAt ?? null,
      },
      vossels: copies.map(({ tokenId, receivedAt, vosselNo, pairedWith = 0 }) => ({
        inventory: { vosselId: tokenId, acquiredAt: receivedAt, lenticularPairTokenId: pairedWith },
        metadata: { vosselNo },
      })),
      count: copies.length,
    };
  };

  routes.get('/bff/v3/vossel-summaries', ({ person, query }): VosselSummariesRes => {
    const artist = requireArtist(query.get('artistId'));
    const page = Math.max(1, Number(query.get('page') ?? 1));
    const size = Number(query.get('size') ?? 30);
    const pins = world.pins.of(person, artist.id);

    const { isWanted, inOrder } = cardFilter(query, artist);
    const byCollection = new Map<string, Card[]>();
    for (const card of ownedCards(world, person, artist.id).filter(isWanted)) {
      const copies = byCollection.get(card.collection.collectionId);
      if (copies) copies.push(card);
      else byCollection.set(card.collection.collectionId, [card]);
    }
    const found = [...byCollection.values()].sort(inOrder);
    const isPinned = ([card]: Card[]) => pins.has(card!.collection.collectionId);
    const pinnedFirst = [...found.filter(isPinned), ...found.filter((copies) => !isPinned(copies))];
    return {
      collectionCount: found.length,
      favoritedVosselCount: pins.size,
      collections: pinnedFirst
        .slice((page - 1) * size, page * size)
        .map((copies) => summaryOf(copies, pins.get(copies[0]!.collection.collectionId))),
    };
  });

  routes.get('/bff/v3/owned-by/me/:tokenId', ({ person, params }): OwnedByMeRes => {
    const card = requireOwnCard(world, person, params.tokenId);
    const { issued, artists, ...design } = card.collection;
    const artistId = design.artist.name;
    const copies = ownedCards(world, person, artistId).filter(
      ({ collection }) => collection.collectionId === design.collectionId,
    );
    return {
      ...design,
      ...picturesOf(card.collection, url),
      count: copies.length,
      vosselNo: card.vosselNo,
      tokenAddress: contracts.VosselV1,
      transferable: !card.boundBy,
      nonTransferableReason: card.boundBy,
      isFavorited: world.pins.of(person, artistId).has(design.collectionId),
      inventory: {
        vosselId: card.tokenId,
        usedForGrid: card.boundBy === 'used-for-grid',
        mintedAt: card.mintedAt,
        acquiredAt: card.receivedAt,
        lenticularPairTokenId: card.pairedWith ?? null,
      },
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
