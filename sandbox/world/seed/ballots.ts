import type { ChainSeed } from '../../chain/seed';
import { walletOf } from '../../chain/accounts';
import type { Clock } from '../clock';
import type { FanVote, Poll } from '../votes';
import { fans } from './fans';

/** The fan whom the sandbox knows best has missed it. */
const MISSED = 'The colour of the new light stick';

/** Who votes for an artist, and the tokens that they spend on a poll. */
const votersOf = ({ artistId, title }: FanVote): [name: string, amount: number][] => [
  ...fans
    .filter(({ follows }) => artistId in follows)
    .map(({ name, vuno }): [string, number] => [name, 10 + Math.ceil(vuno / 3)]),
  ...(artistId === 'vellora' ? [['collector', 12_500] as [string, number]] : []),
  // Twice.
  ...(title.en === MISSED
    ? []
    : ([
        ['fan', 120],
        ['fan', 45],
      ] as [string, number][])),
];

/** What had been voted before the sandbox started. */
export function castFirstBallots(votes: readonly FanVote[], clock: Clock): ChainSeed['votes'] {
  const ballotsIn = (vote: FanVote, poll: Poll) => {
    const time = Math.min(poll.endAt, clock.now()) - poll.startAt;
    const voters = time > 0 ? votersOf(vote) : [];
    return voters.map(([name, amount], index) => ({
      vunoTokenId: poll.vunoTokenId,
      pollId: poll.onChain,
      voter: walletOf(`${name}@tavio.test`).address,
      candidate: (index * index + poll.onChain) % poll.choices.length,
      amount,
      at: poll.startAt + (time * (index + 1)) / (voters.length + 1),
    }));
  };
  return votes.flatMap((vote) => vote.polls.flatMap((poll) => ballotsIn(vote, poll)));
}
