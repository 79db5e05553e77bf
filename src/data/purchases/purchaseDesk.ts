import { AppLogger } from '@/core/logger';
import { AuthStore } from '@/core/session';
import type { Vossel } from '@/domain/cards';
import { isPack } from '@/domain/shop';
import { billing } from '@/platform/billing';
import { BillingError } from '@/platform/billing/BillingError';
import type { ProductRequest, Purchase, SubscriptionRequest } from '@/platform/billing/contract';
import { reachability } from '@/platform/reachability';
import { shell } from '@/platform/shell';
import { inOrder } from '@/utils/inOrder';
import { getCachedMe } from '../user/getCachedMe';
import { completeMembership } from './completeMembership';
import { deliverPack } from './deliverPack';
import { PurchaseFailure, purchaseFailed } from './PurchaseFailure';
import { untilAnswered } from './untilAnswered';

/** A purchase that a page waits for. */
interface Order {
  request: ProductRequest;
  end(goods: Promise<Vossel[]>): void;
  fail(error: BillingError): void;
  isPaid: boolean;
}

const FINISH_TRIES = 3;
const ASK_AGAIN_MS = 30_000;
/** The payment sheet covers the app. Once it is gone, the store tells at once how the payment ended. */
const TELLS_WITHIN_MS = 10_000;

/** What the server has decided, so that it needn't be asked again. */
const SETTLED: readonly string[] = [PurchaseFailure.REFUNDED, PurchaseFailure.REFUSED];
const isSettled = (failure: unknown) =>
  failure instanceof BillingError && SETTLED.includes(failure.code);

/** The phone's store may have sold it to somebody else who uses the app on this phone. */
function isOwn({ buyerId }: Purchase): boolean {
  const me = getCachedMe();
  return me !== null && (buyerId ?? me.guid) === me.guid;
}

/**
 * Sees to it that whoever pays gets what they have paid for, whether or not a page still waits for it. The
 * store keeps every purchase until it is finished, and the server hands out the goods before that: so
 * whatever breaks on the way is taken up again, and what can't be delivered is paid back.
 */
export function createPurchaseDesk() {
  let order: Order | undefined;
  /** By purchase token: the store may tell of a purchase several times. */
  const deliveries = new Map<string, Promise<Vossel[]>>();
  const finished = new Set<string>();
  const afterFinishing = inOrder();
  let askAgain: ReturnType<typeof setTimeout> | undefined;
  let stops: (() => void)[] | undefined;

  const orderFor = ({ productId }: { productId?: string }) =>
    order && (!productId || order.request.productId === productId) ? order : undefined;

  async function deliver(purchase: Purchase, waiting: Order | undefined): Promise<Vossel[]> {
    const orderedId = waiting?.request.purchaseId;
    if (!isPack(purchase.productId)) {
      await completeMembership(purchase, orderedId);
      return [];
    }
    const purchaseId = purchase.purchaseId ?? orderedId;
    if (!purchaseId) throw purchaseFailed('REFUSED');
    return deliverPack(purchase, purchaseId, purchase.purchaseId === orderedId);
  }

  async function finish(purchase: Purchase, purchaseToken: string): Promise<void> {
    if (finished.has(purchaseToken)) return;
    const tellStore = () => billing.finishTransaction(purchase, isPack(purchase.productId));
    try {
      await untilAnswered(tellStore, (tries) => tries < FINISH_TRIES);
      finished.add(purchaseToken);
    } catch (failure) {
      AppLogger.warn('A delivered purchase stays unfinished for now', failure);
    }
  }

  async function take(purchase: Purchase): Promise<void> {
    const { purchaseToken } = purchase;
    const waiting = orderFor(purchase);
    if (!purchaseToken) return waiting?.fail(purchaseFailed('REFUSED'));
    if (!isOwn(purchase)) return waiting?.fail(purchaseFailed('ALREADY_OWNED'));
    if (waiting) waiting.isPaid = true;
    const delivery = deliveries.get(purchaseToken) ?? deliver(purchase, waiting);
    deliveries.set(purchaseToken, delivery);
    waiting?.end(delivery);
    try {
      await delivery;
      await afterFinishing(() => finish(purchase, purchaseToken));
    } catch (failure) {
      if (isSettled(failure)) return;
      deliveries.delete(purchaseToken);
      clearTimeout(askAgain);
      askAgain = setTimeout(() => void takeUpUnfinished(), ASK_AGAIN_MS);
    }
  }

  async function takeUpUnfinished(): Promise<void> {
    if (!getCachedMe()) return;
    try {
      const purchases = await billing.fetchPurchases();
      purchases.filter(({ isFinished }) => !isFinished).forEach((one) => void take(one));
    } catch (failure) {
      AppLogger.warn('The store did not tell of unfinished purchases', failure);
    }
  }

  function comeBack(): void {
    const waiting = order;
    void takeUpUnfinished();
    if (!waiting || waiting.isPaid) return;
    setTimeout(() => {
      if (!waiting.isPaid) waiting.fail(new BillingError('E_INTERRUPTED'));
    }, TELLS_WITHIN_MS);
  }

  /** Listens from now on. Whatever was left unfinished until then is taken up. */
  function open(): void {
    if (stops) return;
    stops = [
      billing.on('purchase', (purchase) => void take(purchase)),
      billing.on('error', (error) => {
        const waiting = orderFor(error);
        if (waiting && !waiting.isPaid) waiting.fail(error);
      }),
      billing.on('connection', (isOpen) => isOpen && void takeUpUnfinished()),
      AuthStore.subscribe(({ userState }, before) => {
        if (userState !== before.userState) void takeUpUnfinished();
      }),
      shell.onAppState((state) => state === 'active' && comeBack()),
      reachability.onChange(() => reachability.isConnected() && void takeUpUnfinished()),
    ];
    void takeUpUnfinished();
  }

  async function buy<Request extends ProductRequest>(
    wanted: Request,
    ask: (request: Request) => Promise<void>,
  ): Promise<Vossel[]> {
    // The store would end the first one in the second one's place.
    if (order) throw purchaseFailed('BUSY');
    open();
    const request = { ...wanted, buyerId: getCachedMe()?.guid };
    try {
      return await new Promise<Vossel[]>((end, fail) => {
        order = { request, end, fail, isPaid: false };
        // Before the last one is used up, the store would tell of it in place of selling a new one.
        afterFinishing(() => ask(request)).catch(fail);
      });
    } finally {
      order = undefined;
    }
  }

  return {
    open,
    close(): void {
      clearTimeout(askAgain);
      stops?.forEach((stop) => stop());
      stops = undefined;
    },
    /** Ends with the cards. Whatever else happens is a `BillingError`, its code perhaps a `PurchaseFailure`. */
    buyPack: (request: ProductRequest) => buy(request, billing.requestProduct),
    /** Ends once the user is a member. */
    buyMembership: async (request: SubscriptionRequest) =>
      void (await buy(request, billing.requestSubscription)),
  };
}

/** The one desk of the app. It goes on working when the page that bought something has closed. */
export const purchaseDesk = createPurchaseDesk();
