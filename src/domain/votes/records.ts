/** How a vote's choices are made: one of many, or one for each of several slots. */
export const PollType = { SINGLE: 'single-poll', COMBINATION: 'combination-poll' } as const;

/** The kinds of votes with a label of their own. */
export const SolvaneType = {
  GRAND_SOLVANE: 'grand-solvane',
  EVENT_SOLVANE: 'event-solvane',
} as const;

type Id = number | string;

export interface VotedChoice {
  choiceName: string;
  choiceImageUrl: string;
  vunoUsed: number;
}

export interface VotedSlot {
  slotName: string;
  slotChoiceName: string;
  slotChoiceCardImageUrl: string;
  vunoUsed: number;
}

export interface VoteResult {
  rank: number;
  /** In a poll for one choice. */
  votedChoice?: VotedChoice;
  /** In a poll for a combination. */
  votedSlots?: VotedSlot[];
}

/** When a poll opens, closes, and tells its result. */
export interface PollTimes {
  startDate: string;
  endDate: string;
  revealDate?: string;
}

export interface Poll extends PollTimes {
  id: number;
  title: string;
  imageUrl: string;
  type: string;
  /** From 1. */
  indexInSolvane: number;
  /** Once it has been revealed; the winner comes first. */
  result?: { voteResults: VoteResult[] };
}

export type SolvaneBodyBlock =
  | { type: 'heading' | 'text'; text?: string; align?: 'start' | 'center' | 'end' }
  | { type: 'spacing'; height: number }
  /** As high as on a page 375 wide. */
  | { type: 'image'; imageUrl: string; height: number }
  | {
      type: 'video';
      videoUrl: string;
      thumbnailImageUrl: string;
      allowFullScreen?: boolean;
      useController?: boolean;
    };

export interface SolvaneResult {
  /** Tokens spent on the whole vote. */
  totalVunoUsed: number;
  resultImageUrl: string;
  resultTitle: string;
}

/** One vote of an artist: a period with one or more polls, one after the other. */
export interface SolvaneDto {
  id: Id;
  title: string;
  description: string;
  /** One of `SolvaneType`, or another text. */
  type: string;
  pollType: string;
  bannerImageUrl: string;
  entireStartDate: string;
  entireEndDate: string;
  body: SolvaneBodyBlock[];
  polls: Poll[];
  result?: SolvaneResult;
  leaderboard?: {
    userRanking: {
      rank: number;
      totalVunoUsed: number;
      user: { nickname: string; userId: number };
    }[];
  };
}

export interface SolvanesRes {
  upcoming: SolvaneDto[];
  ongoing: SolvaneDto[];
  past: SolvaneDto[];
}

export interface PollChoice {
  id: Id;
  txImageUrl: string;
  title: string;
  description: string;
}

export interface PollContent {
  title: string;
  imageUrl: string;
  description: string;
}

export interface PollDetail {
  id: number;
  /** The poll's id on the vote contract. */
  pollIdOnChain: Id;
  title: string;
  endDate: string;
  indexInSolvane: number;
  choices?: PollChoice[];
  pollViewMetadata?: {
    /** Shown while nothing is chosen. */
    defaultContent?: Partial<PollContent>;
    /** Shown while the choice at the same place is chosen. */
    selectedContent: { content: PollContent }[];
  };
}

/** What one fan has done in a vote. */
export interface SolvaneStatus {
  /** 0 without a place. */
  rank: number;
  totalVunoUsed: number;
  voteStatuses: {
    pollId: number;
    votes: {
      choiceId: Id;
      /** The name of the choice. */
      voteTo: string;
      voteImageUrl: string;
      vunoUsed: number;
      at: string;
    }[];
  }[];
}
