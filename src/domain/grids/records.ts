import type { Vossel } from '@/domain/cards';
import type { Season, SeasonDto } from '@/domain/seasons';

type Id = number | string;

/** A card in an answer about grids. */
export interface GridVosselDto extends Omit<Vossel, 'tokenId'> {
  tokenId: string;
}

/** What an edition's grids give: a card of one member, or one of the whole group. */
export const EditionRewardType = { SPECIAL: 'Special', UNIT: 'Unit' } as const;

export interface EditionDto {
  id: number;
  title: string;
  /** Says how many slots its grids have, in the user's language. */
  slots: string;
  season: Pick<SeasonDto, 'title' | 'startDate' | 'endDate'> & { image: string };
  image: string;
  order: number;
  createdAt: string;
  /** How many grids of the edition the user has completed. */
  status: { completedGrids: number };
  /** "Unit", or anything else for an edition with a grid for each member. */
  rewardType?: string;
}

/** A series of grids that is open in one season. */
export interface Edition extends Omit<EditionDto, 'season' | 'createdAt'> {
  subtitle: string;
  season: Pick<Season, 'title' | 'startDate' | 'endDate'> & { image: string };
  createdAt: Date;
}

export interface GridSlot {
  /** Three digits, with which the numbers of the cards begin that fit. */
  no: number;
  /** Ids of the collections that fit. */
  collections: string[];
}

type SeasonOfGrid = 'title' | 'primaryColor' | 'startDate' | 'endDate';

interface GridDto {
  id: number;
  edition: { id: number; createdAt: string; season: Pick<SeasonDto, SeasonOfGrid> };
  slots: GridSlot[];
}

export interface SpecialGridDto extends GridDto {
  artistMemberId: number;
  artistMemberName: string;
  artistMemberImage: string;
  completedSlotCount: number;
  requiredSlotCount: number;
  reward: GridReward[];
}

export interface UnitGridDto extends GridDto {
  /** Of the cards that fit. */
  class: string;
}

/** One of the cards that a grid can give. */
export interface GridReward {
  collectionImage: string;
}

/** One grid of an edition. */
export interface GridSpec<EditionId extends Id = number> {
  id: string;
  edition: { id: EditionId; createdAt: Date; season: Pick<Season, SeasonOfGrid> };
  slots: GridSlot[];
}

/** The grid of one member. */
export type SpecialGridSpec = GridSpec &
  Omit<SpecialGridDto, keyof GridDto | 'artistMemberId'> & { artistMemberId: string };

/** The grid for which cards of two members are combined. */
export type UnitGridSpec = GridSpec<string> & Pick<UnitGridDto, 'class'>;

interface SlotStatus<Card> {
  no: number;
  /** The card that the server puts into the slot, if the user has one that fits. */
  preferredVossel?: Card;
}

export interface GridOngoing<Card> {
  slotStatuses: SlotStatus<Card>[];
}

/** How far the user is with a grid. */
export interface GridStatus {
  ongoing: GridOngoing<GridVosselDto>;
  /** How often the grid has rewarded the user before. */
  ownedRewardVosselCount: number;
}

export interface GridCompleteSlot {
  no: number;
  tokenIdToUse: number;
}

export interface GridCompletion {
  editionId: Id;
  slots: GridCompleteSlot[];
}

export interface GridClaimReward {
  vossel: GridVosselDto;
}

/** How far the grid of a card is filled. */
export interface GridStatusCount {
  /** 0 when no grid takes the card. */
  totalSlotCount: number;
  completedSlotCount: number;
  season: string;
  /** The edition's id. */
  edition: Id;
}

/** A grid that a card which was just bought helps to fill. */
export interface GridProgress {
  edition: Id;
  season: string;
  artistMemberId: number;
}

/** A collection as the results of grids name it. */
export interface CollectionForGridDto extends Omit<
  Vossel,
  'collectionId' | 'artists' | 'tokenId' | 'vosselNo' | 'tokenAddress'
> {
  id: string;
  artistId: string;
}

export interface GridStatusResultDto {
  rewardCollection: CollectionForGridDto;
  /** In the order of the slots. */
  usedCollections: CollectionForGridDto[];
  /** The user's place among all who completed the grid. */
  score: number;
  gridTitle: string;
  /** "#rrggbb" */
  gridColor: string;
  completedAt: string;
}
