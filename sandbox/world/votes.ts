import type { SolvaneBodyBlock } from '@/domain/votes';
import type { Chain } from '../chain';
import { ApiError } from '../http/errors';
import type { LocalText } from '../http/language';
import type { Clock } from './clock';

export interface Choice {
  id: number;
  title: LocalText;
  description: LocalText;
  image: string;
  /** Shown while it is chosen. */
  story: LocalText;
  /** What it puts into each slot of a combination. */
  slots?: { name: LocalText; choice: string; image: string }[];
}

export interface Poll {
  id: number;
  /** Its number on the vote contract, whatever the artist. */
  onChain: number;
  vunoTokenId: number;
  title: LocalText;
  image: string;
  /** Milliseconds. */
  startAt: number;
  endAt: number;
  revealAt: number;
  choices: Choice[];
}

export interface FanVote {
  id: number;
  artistId: string;
  title: LocalText;
  description: LocalText;
  type: string;
  pollType: string;
  banner: string;
  startAt: number;
  endAt: number;
  /** Called off, it ends without a result. */
  isCalledOff: boolean;
  body: (say: (text: LocalText) => string, url: string) => SolvaneBodyBlock[];
  polls: Poll[];
}

/** The most tokens first. Those with as many share a rank. */
const ranked = <Entry extends { vuno: number }>(entries: Entry[]) =>
  entries
    .map((entry) => ({
      ...entry,
      rank: 1 + entries.filter(({ vuno }) => vuno > entry.vuno).length,
    }))
    .sort((one, other) => one.rank - other.rank);

const total = (votes: { amount: number }[]) => votes.reduce((sum, { amount }) => sum + amount, 0);

/** The votes of all artists. Who has voted for what is read from the chain's ledger. */
export class Votes {
  private readonly counts = new Map<Poll, Promise<void>>();

  constructor(
    readonly all: readonly FanVote[],
    private readonly chain: Chain,
    private readonly clock: Clock,
  ) {
    // The chain of the sandbox begins without the polls that were over before.
    for (const poll of this.polls) {
      if (this.isRevealed(poll)) this.counts.set(poll, Promise.resolve());
    }
  }

  byId(id: unknown): FanVote {
    const vote = this.all.find((one) => one.id === Number(id));
    if (!vote) throw new ApiError(404, 'NOT_FOUND');
    return vote;
  }

  pollById(id: unknown): Poll {
    const poll = this.polls.find((one) => one.id === Number(id));
    if (!poll) throw new ApiError(404, 'POLL_NOT_FOUND');
    return poll;
  }

  isOpen({ startAt, endAt }: Poll): boolean {
    return startAt <= this.clock.now() && this.clock.now() < endAt;
  }

  isRevealed({ revealAt }: Poll): boolean {
    return revealAt <= this.clock.now();
  }

  stageOf({ startAt, endAt, polls }: FanVote): 'upcoming' | 'ongoing' | 'past' {
    if (this.clock.now() < startAt) return 'upcoming';
    const isOver = endAt <= this.clock.now() && polls.every((poll) => this.isRevealed(poll));
    return isOver ? 'past' : 'ongoing';
  }

  /** Has the chain count each poll once, when its result is due. */
  async count(): Promise<void> {
    const due = this.polls.filter((poll) => this.isRevealed(poll));
    for (const poll of due) {
      if (this.counts.has(poll)) continue;
      this.counts.set(poll, this.chain.countPoll(poll.vunoTokenId, poll.onChain));
    }
    await Promise.all(due.map((poll) => this.counts.get(poll)));
  }

  /** Oldest first. */
  cast({ vunoTokenId, onChain }: Poll) {
    return this.chain.votesIn(vunoTokenId, onChain);
  }

  spentOn({ polls }: FanVote): number {
    return total(polls.flatMap((poll) => this.cast(poll)));
  }

  /** A poll's choices, the winner first. */
  standings(poll: Poll) {
    const cast = this.cast(poll);
    return ranked(
      poll.choices.map((choice, place) => ({
        choice,
        vuno: total(cast.filter(({ candidate }) => candidate === place)),
      })),
    );
  }

  /** The wallets that have spent tokens on a vote, the most generous first. */
  contributors({ polls }: FanVote) {
    const spent = new Map<string, number>();
    for (const { voter, amount } of polls.flatMap((poll) => this.cast(poll))) {
      spent.set(voter, (spent.get(voter) ?? 0) + amount);
    }
    return ranked([...spent].map(([address, vuno]) => ({ address, vuno })));
  }

  private get polls(): Poll[] {
    return this.all.flatMap(({ polls }) => polls);
  }
}
