import { walletOf } from '../../chain/accounts';
import type { ChainSeed } from '../../chain/seed';
import { requireArtist } from '../artists';
import type { Cards } from '../cards';
import { DAY, type Clock } from '../clock';
import { dealFirstCards } from './cards';
import { fans } from './fans';

/** By e-mail address, then by artist. */
const vuno: Record<string, Record<string, number>> = {
  'fan@tavio.test': { vellora: 1_200, ondrel: 350 },
  'collector@tavio.test': { vellora: 250_000 },
  ...Object.fromEntries(
    fans.map(({ name, follows, vuno: amount }) => [
      `${name}@tavio.test`,
      Object.fromEntries(Object.keys(follows).map((artist) => [artist, amount])),
    ]),
  ),
};

/** What people own on the chain when the sandbox starts. */
export function firstHoldings(cards: Cards, clock: Clock): ChainSeed {
  return {
    cards: dealFirstCards(cards, clock).flatMap(([email, tokenIds]) => {
      const owner = walletOf(email).address;
      return tokenIds.map((tokenId) => ({
        tokenId,
        owner,
        transferable: !cards.all.get(tokenId)!.boundBy,
      }));
    }),
    tokens: Object.entries(vuno).flatMap(([email, amounts]) =>
      Object.entries(amounts).map(([artist, amount]) => ({
        owner: walletOf(email).address,
        vunoTokenId: requireArtist(artist).vunoTokenId,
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
