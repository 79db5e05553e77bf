import type { RankingDtoRelativePosition } from '@/constants/serverEnumerations';

/** When a ranking was last computed, and how many places it has. */
export interface LastRank {
  kind: string;
  rangeTo: string;
  /** The number of the last place. */
  maxRank: number;
}

export interface RankedUser {
  nickname: string;
  /** One entry for each artist. */
  userProfile: {
    artistId: string;
    artistName: string;
    profileImageOriginal: string;
    profileImageThumbnail: string;
  }[];
}

/** One place of a ranking. */
export interface RankingDto {
  relativePosition: RankingDtoRelativePosition;
  /** NaN for somebody who is not ranked. */
  rankNumber: number;
  /** What the place was given for: cards, grids or tokens. */
  rankData: number;
  /** How many share the place. */
  nearPeopleCount: number;
  /** One of them. */
  representUser: RankedUser;
}

/** Somebody's place, with the places around it. */
export interface NearRank {
  /** The season's title. */
  season: string;
  nearPeople: RankingDto[];
}

export interface TopRankDto {
  rankItems: {
    rankNumber: number;
    rankData: number;
    user: {
      userId?: number;
      nickname: string;
      userProfile: { artistId: string; profileImageThumbnail?: string }[];
    };
  }[];
}
