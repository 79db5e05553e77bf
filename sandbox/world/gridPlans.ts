import { ApiError } from '../http/errors';
import { requireArtist, type ArtistMember, type Season } from './artists';
import { collections, unitCards, type Card, type CardCollection } from './cards';
import { editions, type GridEdition } from './seed/editions';

/** One grid of an edition: what its slots take, and what it gives. */
export interface Grid {
  id: number;
  edition: GridEdition;
  season: Season;
  /** Whose grid it is; a unit grid belongs to nobody. */
  member?: ArtistMember;
  slots: { no: number; fitting: CardCollection[] }[];
  rewards: CardCollection[];
}

function planGrid(edition: GridEdition, member?: ArtistMember): Grid {
  const { artistId } = edition;
  const season = requireArtist(artistId).seasons.find(({ title }) => title === edition.season)!;
  const isOfSeason = (card: CardCollection) =>
    card.artist.name === artistId && card.season === season.title;
  const designs = collections.filter(
    (card) => isOfSeason(card) && (!member || card.member === member.name),
  );
  return {
    id: edition.id * 100 + (member?.id ?? 0),
    edition,
    season,
    member,
    slots: edition.slots.map((no) => ({
      no: Number(no),
      fitting: designs.filter(({ collectionNo }) => collectionNo.startsWith(no)),
    })),
    rewards: member
      ? designs.filter((card) => card.class === 'Special')
      : unitCards.filter(isOfSeason),
  };
}

export const grids: readonly Grid[] = editions.flatMap((edition) =>
  edition.kind === 'Unit'
    ? planGrid(edition)
    : requireArtist(edition.artistId).members.map((member) => planGrid(edition, member)),
);

const gridable = new Set(grids.flatMap(({ slots }) => slots.flatMap(({ fitting }) => fitting)));

/** Whether a card can still be put into a grid. */
export const isGridable = ({ collection, boundBy }: Card): boolean =>
  gridable.has(collection) && boundBy !== 'used-for-grid' && boundBy !== 'mint-pending';

export function gridById(id: unknown): Grid {
  const grid = grids.find((one) => one.id === Number(id));
  if (!grid) throw new ApiError(404, 'GRID_NOT_FOUND');
  return grid;
}

/** Whether these cards, in the slots of these numbers, complete the grid. */
export function isCompletedBy(grid: Grid, placed: { no: number; card: Card }[]): boolean {
  const places = placed.map(({ no, card }) => `${card.collection.member} ${no}`);
  const members = new Set(placed.map(({ card }) => card.collection.member));
  return (
    placed.length === grid.slots.length * (grid.member ? 1 : 2) &&
    members.size === (grid.member ? 1 : 2) &&
    new Set(places).size === placed.length &&
    placed.every(
      ({ no, card }) =>
        isGridable(card) &&
        grid.slots.some((slot) => slot.no === no && slot.fitting.includes(card.collection)),
    )
  );
}
