import type { ChainSeed } from '../../chain/seed';
import { walletOf } from '../../chain/accounts';
import type { Clock } from '../clock';
import type { FanVote, Poll } from '../votes';
import { fans } from './fans';

/** The fan whom the sandbox knows best has missed it. */
const MISSED = 'The colour of the new light stick';

/** Who votes in a poll, and with how many tokens. */
function votersIn({ artistId, title, isCalledOff }: FanVote, { onChain, choices }: Poll) {
  const voters: [name: string, amount: number][] = fans
    .filter(({ follows }) => artistId in follows)
    .map(({ name, vuno }, index) => [
      name,
      10 + Math.ceil((vuno * (1 + ((index + onChain) % 4))) / 4),
    ]);
  // Combinations are what the collector lives for.
  if (artistId === 'vellora') voters.push(['collector', choices[0]?.slots ? 12_500 : 640]);
  if (title.en !== MISSED) voters.push(['fan', 120], ['fan', 45]);
  return isCalledOff ? [] : voters;
}

/** What had been voted before the sandbox started. */
export function castFirstBallots(votes: readonly FanVote[], clock: Clock): ChainSeed['votes'] {
  const ballotsIn = (vote: FanVote, poll: Poll) => {
    const time = Math.min(poll.endAt, clock.now()) - poll.startAt;
    const voters = time > 0 ? votersIn(vote, poll) : [];
    return voters.map(([name, amount], index) => ({
      vunoTokenId: poll.vunoTokenId,
      pollId: poll.onChain,
      voter: walletOf(`${name}@tavio.test`).address,
      candidate: (index + poll.onChain) % poll.choices.length,
      amount,
      at: poll.startAt + (time * (index + 1)) / (voters.length + 1),
    }));
  };
  return votes.flatMap((vote) => vote.polls.flatMap((poll) => ballotsIn(vote, poll)));
}
