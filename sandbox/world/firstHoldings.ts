import { walletOf } from '../chain/accounts';
import type { ChainSeed } from '../chain/seed';
import type { Clock } from './clock';

const DAY = 24 * 60 * 60 * 1000;

const holdings = [
  { email: 'fan@tavio.test', cards: 60, vuno: 1_200 },
  { email: 'collector@tavio.test', cards: 5_000, vuno: 250_000 },
];

/** The first artist's token on the token contract. */
const VUNO_TOKEN_ID = 1;

/** What the seeded people own on the chain when the sandbox starts. */
export function firstHoldings(clock: Clock): ChainSeed {
  const owners = holdings.map(({ email, ...owned }) => ({
    owner: walletOf(email).address,
    ...owned,
  }));
  return {
    cards: owners.flatMap(({ owner, cards }) =>
      Array.from({ length: cards }, (_, index) => ({
        owner,
        // A person's first card is the welcome card, which stays with them.
        transferable: index > 0,
      })),
    ),
    tokens: owners.map(({ owner, vuno }) => ({
      owner,
      vunoTokenId: VUNO_TOKEN_ID,
      amount: vuno,
    })),
    polls: [
      {
        vunoTokenId: VUNO_TOKEN_ID,
        pollId: 1,
        title: 'Which song opens the concert?',
        candidates: ['Tide', 'Ember', 'Glass Garden'],
        startAt: clock.now() - 2 * DAY,
        endAt: clock.now() + 5 * DAY,
      },
    ],
  };
}
