import { walletOf } from '../chain/accounts';
import type { ChainSeed } from '../chain/seed';
import type { Cards } from './cards';
import { DAY, type Clock } from './clock';

/** By e-mail address, then by token id: the artists' tokens of the token contract. */
const vuno: Record<string, Record<number, number>> = {
  'fan@tavio.test': { 1: 1_200, 2: 350 },
  'collector@tavio.test': { 1: 250_000 },
};

/** What the seeded people own on the chain when the sandbox starts. */
export function firstHoldings(cards: Cards, clock: Clock): ChainSeed {
  return {
    cards: Object.entries(cards.firstDeal).flatMap(([email, tokenIds]) => {
      const owner = walletOf(email).address;
      return tokenIds.map((tokenId) => {
        const { origin } = cards.all.get(tokenId)!;
        return { tokenId, owner, transferable: origin !== 'welcome' && origin !== 'reward' };
      });
    }),
    tokens: Object.entries(vuno).flatMap(([email, amounts]) =>
      Object.entries(amounts).map(([vunoTokenId, amount]) => ({
        owner: walletOf(email).address,
        vunoTokenId: Number(vunoTokenId),
        amount,
      })),
    ),
    polls: [
      {
        vunoTokenId: 1,
        pollId: 1,
        title: 'Which song opens the concert?',
        candidates: ['Tide', 'Ember', 'Glass Garden'],
        startAt: clock.now() - 2 * DAY,
        endAt: clock.now() + 5 * DAY,
      },
    ],
  };
}
