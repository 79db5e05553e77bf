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

/** What a booth gives to a fan whose personal code it has read. */
export interface EventReward {
  /** "vossel" for a card, "badge", or none for anything else. */
  kind?: string;
  title?: string;
  frontImage?: string;
  /** Cards have one. */
  backImage?: string;
}
