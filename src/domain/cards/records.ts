import type { TavioArtistCategory } from '@/constants/enumerations';
import type { ValueOf } from '@/utils/constantRecord';

export interface VosselArtist {
  /** The artist's key, the same text as the artist's id. */
  name: string;
  category: TavioArtistCategory;
}

/** The design that every copy of a collection shares. */
interface VosselDesign {
  collectionId: string;
  /** The collection number printed on the card. */
  collectionNo: string;
  season: string;
  member: string;
  /** The card rules know "First", "Basic", "Premier", "Special" and "Motion". */
  class: string;
  frontImage: string;
  backImage: string;
  /** Video of a motion card. */
  frontMedia?: string;
  textColor: string;
  thumbnailImage: string;
  /** Names of the card's artists; the first one names the mark on the back. */
  artists: string[];
  bandImageUrl?: string;
}

/** A card as every card view draws it. */
export interface Vossel extends VosselDesign {
  accentColor: string;
  backgroundColor: string;
  /** 0 where the record stands for a collection rather than one copy. */
  tokenId: number;
  vosselNo: number;
  vunoAmount: number;
  /** Empty when the source record has none. */
  tokenAddress: string;
  /** Without an artist the faces show no number and no band. */
  artist?: VosselArtist;
}

export const VosselNonTransferableReason = {
  MINT_PENDING: 'mint-pending',
  USED_FOR_GRID: 'used-for-grid',
  CHALLENGE_REWARD: 'challenge-reward',
  WELCOME_VOSSEL: 'welcome-vossel',
} as const;

export type VosselNonTransferableReason = ValueOf<typeof VosselNonTransferableReason>;

/** One copy that the user owns. */
export interface VosselEntity extends Vossel {
  /** Copies of this collection that the user owns. */
  count: number;
  transferable: boolean;
  isTransferable: boolean;
  usedForGrid: boolean;
  mintedAt: string;
  receivedAt: string;
  /** The copy that this one is paired with as a lenticular. */
  lenticularPairTokenId?: number;
  isLenticular: boolean;
  nonTransferableReason?: VosselNonTransferableReason;
  isPined: boolean;
}

/** One copy inside a collection's cell. */
export interface VosselCopy {
  /** The token id. */
  vosselId: number;
  vosselNo: number;
  /** Received less than 24 hours ago. */
  isNew: boolean;
  isLenticular: boolean;
}

/** One cell of the card grid: all copies of a collection that the user owns. */
export interface VosselCollection extends VosselDesign {
  artist: VosselArtist;
  /** Copies listed in `vossels`. */
  count: number;
  /** Copies as the server counts them. */
  vosselCount: number;
  isNew: boolean;
  isLenticular: boolean;
  isPined: boolean;
  /** How many of the artist's collections the user has pinned; the same in every cell of a list. */
  pinedVosselCount: number;
  vossels: VosselCopy[];
}

/** One owned copy, as the server sends it. */
export interface OwnedByMeRes extends Omit<VosselDesign, 'artists'> {
  /** Copies of this collection that the user owns. */
  count: number;
  vosselNo: number;
  transferable: boolean;
  nonTransferableReason?: VosselNonTransferableReason;
  vunoAmount: number;
  tokenAddress: string;
  accentColor: string;
  backgroundColor: string;
  artist: VosselArtist;
  isFavorited: boolean;
  inventory: {
    /** The token id. */
    vosselId: number;
    usedForGrid: boolean;
    mintedAt: string;
    acquiredAt: string;
    lenticularPairTokenId: number | null;
  };
}

/** Which of the user's copies a list shows, and in which order. Several values stand in one text, joined by ", ". */
export interface MyVosselsParams {
  /** The artist's id. */
  artist?: string;
  /** Ids of collections. */
  collection?: string;
  /** Names of members. */
  member?: string;
  class?: string;
  season?: string;
  /** Only what still fits a grid. */
  gridable?: true;
  /** One of the server's sorts. */
  sort?: string;
  limit?: number;
}

/** One owned copy, as the list of all copies has it. */
export interface VosselOwnedByMeDto extends Omit<Vossel, 'tokenId' | 'artist' | 'frontMedia'> {
  artistCategory: TavioArtistCategory;
  tokenId: string;
  receivedAt: string;
  lenticularPairTokenId?: number;
  nonTransferableReason?: VosselNonTransferableReason;
}

/** One page of the user's copies. */
export interface MyVosselsRes {
  vossels: VosselOwnedByMeDto[];
  hasNext: boolean;
  /** Where the next page starts. */
  nextStartAfter: string;
}

/** Which of the user's collections a list shows, and in which order. */
export interface VosselSummariesParams {
  artistId?: string;
  /** One of the server's sorts. */
  order?: string;
  memberIds?: number[];
  season?: string[];
  class?: string[];
  on_offline?: string;
  gridable?: true;
  transferable?: true;
  collectionIds?: string[];
  /** Only copies whose token has been minted. */
  showOnlyMinted?: true;
}

/** How a list of summaries becomes cells: all of them, or those that a card can be paired with or sent. */
export const VosselSummariesSelectMode = {
  DEFAULT: 'default',
  LENTICULAR: 'lenticular',
  ACTIVITY_SEND: 'activity_send',
} as const;
export type VosselSummariesSelectMode = ValueOf<typeof VosselSummariesSelectMode>;

/** One page of the user's cards, by collection. */
export interface VosselSummariesRes {
  /** Collections that match, over all pages. */
  collectionCount: number;
  /** Collections of the artist that the user has pinned. */
  favoritedVosselCount: number;
  collections: {
    collection: Omit<VosselDesign, 'artists'> & {
      artistName: string;
      artist: VosselArtist;
      /** When the user pinned it. */
      favoritedAt: string | null;
    };
    vossels: {
      inventory: {
        /** The token id. */
        vosselId: number;
        acquiredAt: string;
        /** 0 without a pair. */
        lenticularPairTokenId: number;
      };
      metadata: { vosselNo: number };
    }[];
    /** Copies that the user owns. */
    count: number;
  }[];
}

export type VosselSummary = VosselSummariesRes['collections'][number];

/** A card that a profile shows first. */
export type FavoritedVossel = Pick<VosselDesign, 'thumbnailImage' | 'textColor' | 'collectionNo'>;

export interface FavoritedVosselsRes {
  collections: FavoritedVossel[];
}

/** One choice of a filter, or one sort. */
export interface VosselFilterValue {
  value: string;
  title: string;
  /** A member's picture. */
  image?: string;
  category?: string;
  /** A member's id. */
  id?: number;
}

export interface VosselFilterItem {
  type: string;
  key: string;
  title: string;
  values: VosselFilterValue[];
}

/** What the cards of an artist can be filtered and sorted by, in the user's language. */
export interface VosselFilters {
  filters: VosselFilterItem[];
  sorts: VosselFilterValue[];
}

export type VosselFiltersResponseDto = VosselFilters;
