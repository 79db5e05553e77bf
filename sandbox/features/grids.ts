/*
 * Describes the grids and how far a person has come with them. Progress is not stored: proposed
 * matches the person's usable cards against the slots on each request, and the counts, the
 * suggested cards and the order of the lists are derived from that. Completed grids come from
 * world.grids instead. Grids with a member and those without are served by different routes.
 */
import type {
  GridProgress,
  GridStatus,
  GridStatusCount,
  SpecialGridDto,
  UnitGridDto,
} from '@/domain/grids';
import type { Feature } from '../feature';
import { requireArtist } from '../world/artists';
import { cardRecord } from '../world/cardRecord';
import type { Card } from '../world/cards';
import { gridById, grids as all, isGridable, type Grid } from '../world/gridPlans';
import { ownedCards, requireOwnCard } from '../world/ownedCards';
import type { Person } from '../world/people';

/** Sets of cards that are traded for a special one. */
const grids: Feature = ({ world, routes, url }) => {
  /** For each slot the card that the person can put into it. */
  const proposed = (person: Person, { edition, slots }: Grid): (Card | undefined)[] => {
    // Narrowed to the artist of the edition and to cards that isGridable lets through.
    const usable = ownedCards(world, person, edition.artistId).filter(isGridable);
    // The first usable card that fits is taken. A slot without one stays undefined rather than
    // being dropped, so the result lines up with the slots by index.
    return slots.map(({ fitting }) => usable.find((card) => fitting.includes(card.collection)));
  };
  // Counts the slots that have a card, not the cards that would fit.
  const countFilled = (person: Person, grid: Grid) => proposed(person, grid).filter(Boolean).length;

  // What the special and the unit grids have in common; the fitting collections are reduced to
  // their ids.
  const gridRecord = (grid: Grid) => ({
    id: grid.id,
    edition: {
      id: grid.edition.id,
      createdAt: world.grids.createdAt(grid.edition),
      season: grid.season,
    },
    slots: grid.slots.map(({ no, fitting }) => ({
      no,
      collections: fitting.map(({ collectionId }) => collectionId),
    })),
  });
  /** The members' grids that take a card, those that miss the fewest others first. */
  const gridsFor = (person: Person, { collection }: Card) =>
    all
      .filter(
        ({ member, slots }) => member && slots.some((slot) => slot.fitting.includes(collection)),
      )
      .map((grid) => {
        // Counts all usable cards of the person, not just the card asked about.
        const filled = countFilled(person, grid);
        // With 6 of 9 slots filled, 3 are missing. Sorting by this puts the grid nearest to
        // completion first, even if another has more slots filled in total.
        return { grid, filled, missing: grid.slots.length - filled };
      })
      .sort((one, other) => one.missing - other.missing);

  // Grids without a member are left out first, which is what makes the assertions on member below
  // hold. The fullest grid comes first.
  routes.get('/bff/v4/special-grids', ({ person, query }): { grids: SpecialGridDto[] } => ({
    grids: all
      .filter(({ edition, member }) => member && edition.id === Number(query.get('editionId')))
      .map((grid) => ({
        ...gridRecord(grid),
        artistMemberId: grid.member!.id,
        artistMemberName: grid.member!.name,
        artistMemberImage: url + grid.member!.profileImage,
        completedSlotCount: countFilled(person, grid),
        requiredSlotCount: grid.slots.length,
        reward: grid.rewards.map(({ frontImage }) => ({ collectionImage: url + frontImage })),
      }))
      .sort((one, other) => other.completedSlotCount - one.completedSlotCount),
  }));

  routes.get('/bff/v4/unit-grid', ({ query }): { grid: UnitGridDto } => {
    // The unit grid's id is its edition's id times 100: edition 3 has grid 300.
    const grid = gridById(Number(query.get('editionId')) * 100);
    return { grid: { ...gridRecord(grid), class: 'Special' } };
  });

  routes.get('/bff/v4/grids/status', ({ person, query }) => {
    const { id } = requireArtist(query.get('artistId'));
    // Counts completions, so a grid completed twice counts twice, claimed or not.
    const completions = world.grids.of(person).filter(({ grid }) => grid.edition.artistId === id);
    return { totalCompletedGrids: completions.length };
  });

  routes.get('/bff/v4/grids/:id/status', ({ person, params }): GridStatus => {
    const grid = gridById(params.id);
    // Same order and length as the slots, which lets the answer below pair them by index.
    const cards = proposed(person, grid);
    return {
      ongoing: {
        slotStatuses: grid.slots.map(({ no }, at) => ({
          no,
          preferredVossel: cards[at] && {
            ...cardRecord(cards[at], url),
            tokenId: String(cards[at].tokenId),
          },
        })),
      },
      ownedRewardVosselCount: world.grids
        .of(person)
        .filter((completion) => completion.grid === grid && completion.isClaimed).length,
    };
  });

  routes.get('/bff/v4/grids/status/count', ({ person, query }): GridStatusCount => {
    const card = requireOwnCard(world, person, query.get('tokenId'));
    // The list is sorted, so its first grid misses the fewest cards. If no member's grid takes the
    // card, best is undefined and the counts fall back to 0.
    const [best] = gridsFor(person, card);
    return {
      totalSlotCount: best?.grid.slots.length ?? 0,
      completedSlotCount: best?.filled ?? 0,
      season: card.collection.season,
      edition: best?.grid.edition.id ?? '',
    };
  });

  // The lists of the single cards are joined and sorted once more, as each was in order only by
  // itself. A grid that takes two of the cards is listed for both. The assertion on member holds
  // because gridsFor drops grids without one.
  routes.get('/bff/v4/vossels/grid/progress', ({ person, query }): GridProgress[] =>
    query
      .getAll('tokenIds[]')
      .flatMap((tokenId) => gridsFor(person, requireOwnCard(world, person, tokenId)))
      .sort((one, other) => one.missing - other.missing)
      .map(({ grid }) => ({
        edition: grid.edition.id,
        season: grid.edition.season,
        artistMemberId: grid.member!.id,
      })),
  );
};
export default grids;
