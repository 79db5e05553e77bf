/** A card that the user has earned at an event and has to ask for. */
export interface EventRewardClaimItem {
  id: number;
  /** The event's. */
  title: string;
  category: string;
  thumbnailImage: string;
  /** Already asked for. */
  isClaimed: boolean;
  /** Until when it can be asked for. */
  endedAt: string;
}

export interface EventRewardPage {
  items: EventRewardClaimItem[];
  /** How many rewards, over all pages, can be asked for. */
  claimCount: number;
}
