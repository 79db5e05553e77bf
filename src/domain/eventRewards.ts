/** A card that the user has earned at an event, and has to ask for. */
export interface EventRewardClaimItem {
  id: number;
  title: string;
  category: string;
  thumbnailImage: string;
  /** Whether the user has asked for it. */
  isClaimed: boolean;
  /** The last day to ask for it. */
  endedAt: string;
}

/** One page of the rewards, those to ask for first. */
export interface EventRewardsRes {
  items: EventRewardClaimItem[];
  /** How many can be asked for, over all pages. */
  claimCount: number;
}
