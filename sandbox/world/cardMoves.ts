import type { Chain } from '../chain';
import type { Card, Cards } from './cards';
import type { Clock } from './clock';

export interface CardMove {
  card: Card;
  at: string;
  /** The wallet that sent it; none for a card that was new. */
  from?: string;
  to: string;
}

/** Whether it was paid for. The rest are gifts and rewards. */
export const isPurchase = ({ card, from }: CardMove): boolean => !from && Boolean(card.isBought);

/** How cards came to those who have them. */
export class CardMoves {
  private readonly byWallet = new Map<string, CardMove[]>();

  constructor(chain: Chain, cards: Cards, clock: Clock, before: readonly CardMove[]) {
    const sent = new Set(before.filter(({ from }) => from).map(({ card }) => card));
    before.forEach((move) => this.add(move));
    for (const card of cards.all.values()) {
      if (!sent.has(card))
        this.add({ card, at: card.receivedAt, to: chain.ownerOf(card.tokenId)! });
    }
    chain.onCardTransfer(({ tokenId, from, to }) =>
      this.add({ card: cards.all.get(tokenId)!, at: clock.iso(), from, to }),
    );
  }

  /** What a wallet has got and sent. */
  of(wallet: string): readonly CardMove[] {
    return this.byWallet.get(wallet.toLowerCase()) ?? [];
  }

  private add(move: CardMove): void {
    for (const wallet of [move.from, move.to]) {
      if (!wallet) continue;
      const moves = this.byWallet.get(wallet.toLowerCase());
      if (moves) moves.push(move);
      else this.byWallet.set(wallet.toLowerCase(), [move]);
    }
  }
}
