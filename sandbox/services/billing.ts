import type { Purchase } from '@/platform/billing/contract';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import type { Payment, StoreRequest } from '../world/store';
import { packsOnSale, plansOnSale } from '../world/storeCatalogue';

const SERVICE = 'billing';

interface BillingControl {
  refuse?: string;
  hold?: boolean;
  defer?: boolean;
  pay?: boolean;
  account?: string | null;
}

const idsIn = (body: Record<string, unknown>): unknown[] => {
  if (!Array.isArray(body.productIds)) throw new ApiError(400, 'E_DEVELOPER_ERROR');
  return body.productIds;
};

const toPurchase = ({ account, state, paidAt, replaces, ...purchase }: Payment): Purchase => ({
  ...purchase,
  isFinished: state === 'acknowledged',
});

/** The phone's store, with a buyer who agrees to everything. */
const billing: Feature = ({ world, routes }) => {
  const { store, hosted } = world;
  /** What happens to the next purchase, where it isn't paid at once. */
  let next: Pick<BillingControl, 'refuse' | 'hold' | 'defer'> = {};
  /** Whoever is signed in to the store in place of the phone's owner. */
  let otherAccount: string | null = null;

  const accountOf = (body: Record<string, unknown>) => otherAccount ?? String(body.account);
  const tellPurchase = (payment: Payment) => hosted.send(SERVICE, 'purchase', toPurchase(payment));
  const tellError = (code: string, productId: string) =>
    hosted.send(SERVICE, 'error', { code, productId });

  const on = (
    operation: string,
    answer: (body: Record<string, unknown>) => object | void = () => undefined,
  ) =>
    routes.post(`/services/${SERVICE}/${operation}`, ({ body }) => {
      hosted.record(SERVICE, operation, body);
      return answer(body);
    });

  on('open');
  on('end');
  on('fetch-products', (body) => {
    const ids = idsIn(body);
    return packsOnSale.filter(({ productId }) => ids.includes(productId));
  });
  on('fetch-subscriptions', (body) => {
    const ids = idsIn(body);
    return plansOnSale.filter(({ productId }) => ids.includes(productId));
  });
  const purchasesOf = (body: Record<string, unknown>, isPending: boolean) =>
    store
      .ownedBy(accountOf(body))
      .filter(({ state }) => (state === 'waiting') === isPending)
      .map(toPurchase);
  on('fetch-purchases', (body) => purchasesOf(body, false));
  on('fetch-pending', (body) => purchasesOf(body, true));

  const sell = (request: StoreRequest) => {
    const { productId, account } = request;
    const { refuse, hold, defer } = next;
    next = {};
    if (refuse) return tellError(refuse, productId);

    // Nobody pays twice for the same: what is owned is told again.
    const former = store.ownedBy(account).find((payment) => payment.productId === productId);
    if (former && former.state !== 'waiting') return tellPurchase(former);
    const payment = former ?? store.request(request);
    if (defer || former) return tellError('E_DEFERRED_PAYMENT', productId);
    if (!hold) tellPurchase(store.pay(payment));
  };

  on('request-product', (body) => {
    const { productId, buyerId, purchaseId } = body as unknown as StoreRequest;
    if (!packsOnSale.some((pack) => pack.productId === productId)) {
      return tellError('E_SKU_NOT_FOUND', productId);
    }
    sell({ account: accountOf(body), productId, buyerId, purchaseId });
  });

  on('request-subscription', (body) => {
    const { productId, buyerId, purchaseId, replaces } = body as unknown as StoreRequest;
    const plan = plansOnSale.find((one) => one.productId === productId);
    if (!plan) return tellError('E_SKU_NOT_FOUND', productId);
    if (!plan.offers.some(({ offerToken }) => offerToken === body.offerToken)) {
      return tellError('E_SKU_OFFER_MISMATCH', productId);
    }
    // A replacement loses this mark.
    const mark = replaces ? undefined : purchaseId;
    sell({ account: accountOf(body), productId, buyerId, purchaseId: mark, replaces });
  });

  on(
    'finish-transaction',
    (body) => void store.finish(body.purchaseToken, body.isConsumable === true),
  );

  routes.get('/sandbox/billing', () => store.payments);
  routes.post('/sandbox/billing', ({ body }) => {
    const { pay, account, ...nextPurchase } = body as BillingControl;
    if (account !== undefined) otherAccount = account;
    if (pay) {
      const waiting = store.payments.filter(({ state }) => state === 'waiting');
      waiting.forEach((payment) => tellPurchase(store.pay(payment)));
    } else {
      next = nextPurchase;
    }
  });
};
export default billing;
