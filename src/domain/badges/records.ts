/** What a profile shows of its owner's badges. */
export interface PinnedBadge {
  /** May be empty. */
  image?: string;
  title?: string;
  badgeCategory?: string;
  /** May be empty. */
  season?: string;
  /** How many badges the owner has. */
  totalCount?: number;
}

/** A badge that the signed-in user has been given. */
export interface Badge {
  id: number;
  title: string;
  image: string;
  badgeCategory: string;
  /** May be empty. */
  season?: string;
  /** One of the filters' types; the app knows those of `BadgeType`. */
  badgeType: string;
  grantedAt: string;
  /** When it became the main badge. */
  pinnedAt?: string | null;
}

export interface BadgeDetail extends Badge {
  /** How many fans have it. */
  acquiredUserCount: number;
}

export interface BadgeListParams {
  artistId: string;
  take?: number;
  skip?: number;
  badgeCategory?: string;
  badgeSubCategory?: string;
}

export interface BadgeListRes {
  items: Badge[];
  /** All badges of the artist, whatever the filter. */
  totalCount: number;
  /** Those that match the filter. */
  filteredCount: number;
}

export interface BadgeSubCategory {
  /** What the server is asked with. */
  key: string;
  /** What is shown. */
  value: string;
}

export interface BadgeFilters {
  category: { name: string; subCategory: BadgeSubCategory[] }[];
  /** In the order in which the list shows them. */
  type: string[];
}
