import type { Vossel } from '@/domain/cards';
import { seasonDetailDtoSeason } from '@/domain/seasons';
import { mapWhole, withParts } from '@/domain/wholeRecords';
import type {
  CollectionForGridDto,
  Edition,
  EditionDto,
  GridOngoing,
  GridVosselDto,
  SpecialGridDto,
  SpecialGridSpec,
  UnitGridDto,
  UnitGridSpec,
} from './records';

export const getEditionsByArtistResToEditions = ({
  editions,
}: {
  editions: EditionDto[];
}): Edition[] =>
  mapWhole(editions, (edition) => ({
    ...withParts(edition, 'status'),
    subtitle: edition.slots,
    season: seasonDetailDtoSeason(edition.season),
    createdAt: new Date(edition.createdAt),
  }));

const withDates = <Of extends SpecialGridDto['edition']>(edition: Of) => ({
  ...edition,
  createdAt: new Date(edition.createdAt),
  season: seasonDetailDtoSeason(edition.season),
});

export const getEditionSpecialGridsResToGridSpec = ({
  grids,
}: {
  grids: SpecialGridDto[];
}): SpecialGridSpec[] =>
  mapWhole(grids, (grid) => ({
    ...withParts(grid, 'slots', 'reward'),
    id: String(grid.id),
    artistMemberId: String(grid.artistMemberId),
    edition: withDates(grid.edition),
  }));

export const unitGridToGridSpec = (grid: UnitGridDto): UnitGridSpec => ({
  ...grid,
  id: String(grid.id),
  edition: { ...withDates(grid.edition), id: String(grid.edition.id) },
  slots: grid.slots.map(({ no, collections }) => ({ no, collections })),
});

export const rewardVosselToVossel = (card: GridVosselDto): Vossel => ({
  ...card,
  tokenId: Number(card.tokenId),
});

export const ongoingToGridStatus = (ongoing: GridOngoing<GridVosselDto>): GridOngoing<Vossel> => ({
  ...ongoing,
  slotStatuses: ongoing.slotStatuses.map(({ preferredVossel, ...slot }) => ({
    ...slot,
    preferredVossel: preferredVossel && rewardVosselToVossel(preferredVossel),
  })),
});

/** The card record stands for a collection rather than one copy. */
export const collectionForGridDtoToCollection = ({
  id,
  artistId,
  ...design
}: CollectionForGridDto): Vossel => ({
  ...design,
  collectionId: id,
  artists: [artistId],
  tokenId: 0,
  vosselNo: 0,
  tokenAddress: '',
});
