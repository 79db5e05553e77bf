import { AppLogger } from '@/core/logger';
import { AuthStore } from '@/core/session';
import type { Vossel } from '@/domain/cards';
import { isPack } from '@/domain/shop';
import { billing } from '@/platform/billing';
import { BillingError } from '@/platform/billing/BillingError';
import type { ProductRequest, Purchase, SubscriptionRequest } from '@/platform/billing/contract';
import { reachability } from '@/platform/reachability';
import { shell } from '@/platform/shell';
import { getCachedMe } from '../user/getCachedMe';
import { createDeliveries, type PaidPurchase } from './deliveries';
import { hasFailedWith, purchaseFailed } from './PurchaseFailure';

interface PackRequest extends ProductRequest {
  purchaseId: string;
  /** The product's option. To the store, all packs of one price are the same. */
  optionId: string;
}

/** A purchase that a page waits for. */
interface Order {
  request: ProductRequest;
  optionId?: string;
  askStore(): void;
  end(goods: Promise<Vossel[]>): void;
  fail(error: unknown): void;
  /** The store has told how the payment ended. */
  isAnswered: boolean;
  /** An earlier purchase stood in its way. */
  hadToWait: boolean;
}

const ASK_AGAIN_MS = 30_000;
/** The payment sheet covers the app. Once it is gone, the store tells at once how the payment ended. */
const TELLS_WITHIN_MS = 10_000;
/** A store that keeps failing is left alone until something changes. */
const MOST_FAILURES = 3;

/** The phone's store may have sold it to somebody else who uses the app on this phone. */
function isOwn({ buyerId }: Purchase): boolean {
  const me = getCachedMe();
  return me !== null && (buyerId ?? me.guid) === me.guid;
}

/** The store's id of a plan names it; a pack is named by the server's id of its purchase. */
const isOrdered = ({ productId, purchaseId }: Purchase, { request }: Order): boolean =>
  !isPack(productId) || !purchaseId || purchaseId === request.purchaseId;

/**
 * Sees to it that whoever pays gets what they have paid for, whether or not a page still waits for it. The
 * store keeps every purchase until it is finished, and the server hands out the goods before that: so
 * whatever breaks on the way is taken up again, and what can't be delivered is paid back.
 */
export function createPurchaseDesk() {
  const deliveries = createDeliveries();
  /** By the server's ids of purchases, so that whoever presses again gets what they have paid for. */
  const options = new Map<string, string>();
  let order: Order | undefined;
  let askAgain: ReturnType<typeof setTimeout> | undefined;
  let stops: (() => void)[] | undefined;
  /** How often in a row the store hasn't told of unfinished purchases. */
  let failures = 0;

  const orderFor = ({ productId }: { productId?: string }) =>
    order && (!productId || order.request.productId === productId) ? order : undefined;

  function askLater(): void {
    clearTimeout(askAgain);
    askAgain = setTimeout(() => void takeUpUnfinished(), ASK_AGAIN_MS);
  }

  /** Ends with what went wrong, if anything did. */
  async function settle(purchase: PaidPurchase, isShown: boolean): Promise<unknown> {
    try {
      await deliveries.settle(purchase, isShown);
      return undefined;
    } catch (failure) {
      if (!hasFailedWith(failure, 'REFUNDED', 'REFUSED')) askLater();
      return failure;
    }
  }

  /**
   * The store sells nobody a second pack of one price before the first is used up. It tells of that one
   * instead, which therefore comes first. The fan may also have asked for just this one again.
   */
  async function settleEarlier(earlier: PaidPurchase, waiting: Order): Promise<void> {
    waiting.isAnswered = true;
    const isWanted =
      options.get(earlier.purchaseId ?? '') === waiting.optionId && !deliveries.isReceived(earlier);
    const failure = await settle(earlier, isWanted);
    if (hasFailedWith(failure, 'REFUSED')) return waiting.fail(purchaseFailed('EARLIER_REFUSED'));
    if (failure && !hasFailedWith(failure, 'REFUNDED')) return waiting.fail(failure);
    if (!failure && isWanted) return waiting.end(deliveries.deliver(earlier));
    if (waiting.hadToWait) return waiting.fail(purchaseFailed('NOT_ENDED'));
    waiting.hadToWait = true;
    waiting.isAnswered = false;
    waiting.askStore();
  }

  /** The store tells of a purchase by itself, or because somebody has asked what is unfinished. */
  async function take(purchase: Purchase, isTold: boolean): Promise<void> {
    const { purchaseToken } = purchase;
    const waiting = orderFor(purchase);
    if (!purchaseToken) return waiting?.fail(purchaseFailed('REFUSED'));
    if (!isOwn(purchase)) return waiting?.fail(purchaseFailed('ALREADY_OWNED'));
    const paid = { ...purchase, purchaseToken };
    if (waiting && isOrdered(purchase, waiting)) {
      waiting.isAnswered = true;
      waiting.end(deliveries.deliver(paid, waiting.request.purchaseId));
      await settle(paid, true);
    } else if (waiting && isTold) {
      await settleEarlier(paid, waiting);
    } else {
      await settle(paid, false);
    }
  }

  async function takeUpUnfinished(): Promise<void> {
    if (!getCachedMe()) return;
    try {
      const purchases = await billing.fetchPurchases();
      failures = 0;
      purchases.filter(({ isFinished }) => !isFinished).forEach((one) => void take(one, false));
    } catch (failure) {
      failures += 1;
      AppLogger.warn('The store did not tell of unfinished purchases', failure);
      if (failures <= MOST_FAILURES) askLater();
    }
  }

  function comeBack(): void {
    const waiting = order;
    void takeUpUnfinished();
    if (!waiting || waiting.isAnswered) return;
    setTimeout(() => {
      if (!waiting.isAnswered) waiting.fail(new BillingError('E_INTERRUPTED'));
    }, TELLS_WITHIN_MS);
  }

  /** Listens from now on. Whatever was left unfinished until then is taken up. */
  function open(): void {
    if (stops) return;
    stops = [
      billing.on('purchase', (purchase) => void take(purchase, true)),
      billing.on('error', (error) => {
        const waiting = orderFor(error);
        if (waiting && !waiting.isAnswered) waiting.fail(error);
      }),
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
    optionId?: string,
  ): Promise<Vossel[]> {
    // The store would end the first one in the second one's place.
    if (order) throw purchaseFailed('BUSY');
    open();
    const request = { ...wanted, buyerId: getCachedMe()?.guid };
    try {
      return await new Promise<Vossel[]>((end, fail) => {
        // Before the last one is used up, the store would tell of it in place of selling a new one.
        const askStore = () => void deliveries.afterFinishing(() => ask(request)).catch(fail);
        order = { request, optionId, askStore, end, fail, isAnswered: false, hadToWait: false };
        askStore();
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
    buyPack: ({ optionId, ...request }: PackRequest) => {
      options.set(request.purchaseId, optionId);
      return buy(request, billing.requestProduct, optionId);
    },
    /** Ends once the user is a member. */
    buyMembership: async (request: SubscriptionRequest) =>
      void (await buy(request, billing.requestSubscription)),
  };
}

/** The one desk of the app. It goes on working when the page that bought something has closed. */
export const purchaseDesk = createPurchaseDesk();
