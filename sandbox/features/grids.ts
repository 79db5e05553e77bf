import type { GridStatusCount } from '@/domain/grids';
import type { Feature } from '../feature';
import { ownedCards, requireOwnCard } from '../world/ownedCards';

/** Slots of a member's grid, each for one collection number. */
const SLOTS = ['101', '102', '103', '104'];

/** Sets of cards that are traded for a special one. */
const grids: Feature = ({ world, routes }) => {
  routes.get('/bff/v4/grids/status/count', ({ person, query }): GridStatusCount => {
    const { season, member, artist } = requireOwnCard(
      world,
      person,
      query.get('tokenId'),
    ).collection;
    const held = ownedCards(world, person, artist.name)
      .filter(({ collection }) => collection.season === season && collection.member === member)
      .map(({ collection }) => collection.collectionNo.slice(0, 3));
    return {
      totalSlotCount: SLOTS.length,
      completedSlotCount: SLOTS.filter((slot) => held.includes(slot)).length,
      season,
      edition: '1st',
    };
  });
};
export default grids;
