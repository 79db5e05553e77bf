import type { Vossel } from '../cards';

/** What a fan can do for a card: follow the artist's accounts, for instance. */
export interface Challenge {
  /** "sns-follow-" and the artist's id, where it asks to follow the artist's accounts. */
  id: string;
  /** Whether every stage is done. */
  completed: boolean;
  stages: { name: string; completed: boolean }[];
  reward: { claimed: boolean };
}

export interface ChallengeListRes {
  featured: Challenge[];
}

/** Names one stage to the server. */
export interface ChallengeStageBody {
  stageName: string;
}

/** The card that a challenge has given. */
export interface ChallengeClaimReward {
  claimedTokenId: number;
  collection: Omit<Vossel, 'tokenId' | 'tokenAddress' | 'vunoAmount'> & { vunoAmount?: number };
}
