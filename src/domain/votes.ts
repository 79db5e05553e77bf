export interface PollChoice {
  id: number | string;
  txImageUrl: string;
  title: string;
  description: string;
}

export interface PollInfo {
  pollId: number;
  /** The poll's id on the vote contract. */
  pollIdOnChain: number | string;
  endDate: string;
  indexInSolvane: number;
  pollName: string;
}
