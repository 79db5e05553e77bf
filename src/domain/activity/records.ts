/** What a fan has done with an artist, in numbers. */
export interface UserStatsDaily {
  /** When it was counted. */
  createdAt: string;
  vosselCount: number;
  completedGridCount: number;
  joinedSolvaneCount: number;
  joinedLiveCount: number;
  offlineBadgeCount: number;
}

/** A group of a fan's cards: those of a member, of a season, of a class or of an origin. */
export interface OwnedVosselChartItem {
  name: string;
  count: number;
  /** Empty when the group has no picture. */
  profileImage: string;
  color: string;
}

export interface OwnedVosselStats {
  result: OwnedVosselChartItem[];
  totalCount: number;
}

/** One thing that a fan has done. */
export interface ActivityHistoryItem {
  timestamp: string;
  icon: string;
  title: string;
  body: string;
  /** May be empty. */
  caption: string;
}
