import { AppLogger } from '@/core/logger';
import type { Vossel } from '@/domain/cards';
import { isPack } from '@/domain/shop';
import { billing } from '@/platform/billing';
import type { Purchase } from '@/platform/billing/contract';
import { inOrder } from '@/utils/inOrder';
import { completeMembership } from './completeMembership';
import { deliverPack, refundPack } from './deliverPack';
import { hasFailedWith, purchaseFailed } from './PurchaseFailure';
import { tellOfGoods } from './tellOfGoods';
import { toldPurchases } from './toldPurchases';
import { untilAnswered } from './untilAnswered';

/** A purchase that the store has taken money for. */
export type PaidPurchase = Purchase & { purchaseToken: string };

const FINISH_TRIES = 3;

/**
 * Hands out what was paid for, and tells the store so afterwards. The store may tell of a purchase several
 * times; it is handed out once.
 */
export function createDeliveries() {
  /** By purchase token, as in what follows. */
  const deliveries = new Map<string, Promise<Vossel[]>>();
  /** The fan has seen these goods, or been told of them. */
  const received = new Set<string>();
  const unrefunded = new Set<string>();
  const finished = new Set<string>();
  const afterFinishing = inOrder();

  async function handOut(purchase: PaidPurchase, orderedId?: string): Promise<Vossel[]> {
    if (!isPack(purchase.productId)) {
      await completeMembership(purchase, orderedId);
      return [];
    }
    if (unrefunded.has(purchase.purchaseToken)) return refundPack(purchase);
    const purchaseId = purchase.purchaseId ?? orderedId;
    if (!purchaseId) throw purchaseFailed('REFUSED');
    return deliverPack(purchase, purchaseId, purchase.purchaseId === orderedId);
  }

  /** Asks anew after a failure, unless the server has decided on it. */
  function deliver(purchase: PaidPurchase, orderedId?: string): Promise<Vossel[]> {
    const { purchaseToken } = purchase;
    const running = deliveries.get(purchaseToken);
    if (running) return running;
    const delivery = handOut(purchase, orderedId).catch((failure: unknown) => {
      const isDecided = hasFailedWith(failure, 'REFUNDED', 'REFUSED') && isPack(purchase.productId);
      if (!isDecided) deliveries.delete(purchaseToken);
      if (hasFailedWith(failure, 'NOT_ENDED')) unrefunded.add(purchaseToken);
      throw failure;
    });
    deliveries.set(purchaseToken, delivery);
    return delivery;
  }

  async function finish(purchase: PaidPurchase): Promise<void> {
    if (finished.has(purchase.purchaseToken)) return;
    await toldPurchases.add(purchase);
    const tellStore = () => billing.finishTransaction(purchase, isPack(purchase.productId));
    try {
      await untilAnswered(tellStore, (tries) => tries < FINISH_TRIES);
      finished.add(purchase.purchaseToken);
      await toldPurchases.remove(purchase);
    } catch (failure) {
      AppLogger.warn('A delivered purchase stays unfinished for now', failure);
    }
  }

  /** After earlier starts the user may know of them. */
  async function tellOnce(purchase: PaidPurchase, cards: Vossel[]): Promise<void> {
    if (!(await toldPurchases.has(purchase))) tellOfGoods(cards);
  }

  return {
    deliver,
    isReceived: ({ purchaseToken }: PaidPurchase) => received.has(purchaseToken),
    /** Ends once the store knows, or with what went wrong. Goods that no page shows are told of. */
    settle: async (purchase: PaidPurchase, isShown: boolean): Promise<void> => {
      const cards = await deliver(purchase);
      const isNews = !isShown && !received.has(purchase.purchaseToken);
      received.add(purchase.purchaseToken);
      if (isNews) void tellOnce(purchase, cards);
      await afterFinishing(() => finish(purchase));
    },
    afterFinishing,
  };
}
