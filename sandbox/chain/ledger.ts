import type { Address } from './accounts';
import type { ChainSeed } from './seed';
import type { Vote } from './vote';

export interface CardTransfer {
  tokenId: number;
  /** None for a card that was just minted. */
  from?: Address;
  to: Address;
}

export interface TokenTransfer {
  vunoTokenId: number;
  amount: number;
  /** None for tokens that were just minted. */
  from?: Address;
  /** None for tokens that were burned. */
  to?: Address;
}

/**
 * Who owns what and who voted how, kept up from the events of the contracts, so that the server's
 * answers can list a wallet without asking the chain card by card.
 */
export class Ledger {
  readonly votes: Vote[];
  private readonly owners = new Map<number, Address>();
  private readonly cards = new Map<Address, Set<number>>();
  private readonly balances = new Map<string, number>();

  constructor({ cards, tokens, votes }: ChainSeed) {
    this.votes = [...votes];
    cards.forEach(({ tokenId, owner }) => this.moveCard({ tokenId, to: owner }));
    tokens.forEach(({ owner, ...tokens }) => this.moveTokens({ ...tokens, to: owner }));
  }

  ownerOf(tokenId: number): Address | undefined {
    return this.owners.get(tokenId);
  }

  /** Token ids, the latest received last. */
  cardsOf(owner: Address): number[] {
    return [...(this.cards.get(owner) ?? [])];
  }

  vunoBalance(owner: Address, vunoTokenId: number): number {
    return this.balances.get(`${owner}/${vunoTokenId}`) ?? 0;
  }

  moveCard({ tokenId, from, to }: CardTransfer): void {
    if (from) this.cards.get(from)?.delete(tokenId);
    this.owners.set(tokenId, to);
    const owned = this.cards.get(to);
    if (owned) owned.add(tokenId);
    else this.cards.set(to, new Set([tokenId]));
  }

  moveTokens({ vunoTokenId, amount, from, to }: TokenTransfer): void {
    const add = (owner: Address, change: number) =>
      this.balances.set(`${owner}/${vunoTokenId}`, this.vunoBalance(owner, vunoTokenId) + change);
    if (from) add(from, -amount);
    if (to) add(to, amount);
  }
}
