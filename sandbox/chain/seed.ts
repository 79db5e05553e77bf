import type { Address } from './accounts';
import type { Vote } from './vote';

export interface PollSeed {
  vunoTokenId: number;
  /** The poll's id on the vote contract. */
  pollId: number;
  title: string;
  candidates: string[];
  /** Milliseconds. */
  startAt: number;
  endAt: number;
  minimumAmount?: number;
}

/** What the chain holds when the sandbox starts. */
export interface ChainSeed {
  /**
   * In the order of their token ids, without a gap. Keep a person's cards together: a row of cards
   * of one owner costs no more than one card.
   */
  cards: { tokenId: number; owner: Address; transferable?: boolean }[];
  tokens: { owner: Address; vunoTokenId: number; amount: number }[];
  polls: PollSeed[];
  /** Cast before the sandbox started. The contract, which takes votes in open polls only, lacks them. */
  votes: Omit<Vote, 'hash'>[];
}
