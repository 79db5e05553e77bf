import type { Address, Hex } from './accounts';

export interface Ballot {
  vunoTokenId: number;
  pollId: number;
  voter: Address;
  /** The candidate's place in the poll's list. */
  candidate: number;
  amount: number;
}

export interface Vote extends Ballot {
  /** Stands for the choice on the chain until the poll is counted. None for votes of the seed. */
  hash?: Hex;
  /** Milliseconds. */
  at: number;
}
