/*
 * Gathers what the chain holds at the start: cards with their owners, token balances, polls and
 * the ballots cast in them. Cards are issued along the way, so a call changes the given collection
 * as well as returning a result. People must have their accounts and wallets before this runs.
 */
import { serverAccounts, type Address } from '../../chain/accounts';
import type { ChainSeed } from '../../chain/seed';
import { requireArtist } from '../artists';
import type { Cards } from '../cards';
import { DAY, type Clock } from '../clock';
import type { People } from '../people';
import type { FanVote } from '../votes';
import { castFirstBallots } from './ballots';
import { dealFirstCards } from './cards';
import { fans } from './fans';
import { printCards } from './printedCards';

/** By e-mail address, then by artist. */
const vuno: Record<string, Record<string, number>> = {
  'fan@tavio.test': { vellora: 1_200, ondrel: 350 },
  'collector@tavio.test': { vellora: 250_000 },
  'linked@tavio.test': { vellora: 40 },
  ...Object.fromEntries(
    fans.map(({ name, follows, vuno: amount }) => [
      `${name}@tavio.test`,
      Object.fromEntries(Object.keys(follows).map((artist) => [artist, amount])),
    ]),
  ),
};

/**
 * Cards are added to during the call; the votes are only read here to make polls and ballots.
 */
interface FirstWorld {
  people: People;
  cards: Cards;
  votes: readonly FanVote[];
  clock: Clock;
}

/** What people own on the chain when the sandbox starts. */
export function firstHoldings({ people, cards, votes, clock }: FirstWorld): ChainSeed {
  // Every address used here must belong to an account, otherwise this throws.
  const walletOf = (email: string) => people.byEmail(email)!.address as Address;
  // Each person's list of token ids becomes one entry per card. A card that is bound for any
  // reason cannot be transferred, so the chain and the card records agree on that.
  const held = dealFirstCards(cards, clock).flatMap(([email, tokenIds]) => {
    const owner = walletOf(email);
    return tokenIds.map((tokenId) => ({
      tokenId,
      owner,
      transferable: !cards.all.get(tokenId)!.boundBy,
    }));
  });
  // Given for a spin whose new card has yet to be picked.
  const { tokenId } = cards.issue('ondrel-harbor01-tevrin-102d', { at: clock.iso(-70 * DAY) });
  // Cards that nobody has bought yet belong to the operator's account and stay transferable, so
  // that they can pass to a buyer.
  const inShops = printCards(cards, clock).map((card) => ({
    tokenId: card,
    owner: serverAccounts.operator.address,
    transferable: true,
  }));
  // Polls go by their number on the chain, and titles and candidates are reduced to English.
  // Candidates keep the order of the choices. A poll whose result is due exactly now is left out,
  // as only later ones pass.
  return {
    cards: [
      ...held,
      { tokenId, owner: serverAccounts.spinPool.address, transferable: true },
      ...inShops,
    ],
    tokens: Object.entries(vuno).flatMap(([email, amounts]) =>
      Object.entries(amounts).map(([artist, amount]) => ({
        owner: walletOf(email),
        vunoTokenId: requireArtist(artist).vunoTokenId,
        amount,
      })),
    ),
    // What has told its result is history, which the contract no longer needs.
    polls: votes
      .flatMap(({ polls }) => polls)
      .filter(({ revealAt }) => revealAt > clock.now())
      .map(({ onChain, title, choices, ...poll }) => ({
        ...poll,
        pollId: onChain,
        title: title.en,
        candidates: choices.map((choice) => choice.title.en),
      })),
    votes: castFirstBallots(votes, clock),
  };
}
