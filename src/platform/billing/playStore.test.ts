import { expect, test, vi } from 'vitest';
import { createBilling } from './createBilling';
import { loadPlayStore } from './playStore';

type Listener = (payload: object) => void;
const told: Record<'purchase' | 'error', Listener> = { purchase: vi.fn(), error: vi.fn() };

/** The store's service has restarted since the app has connected to it. */
let isLost = false;
const failIfLost = (code: string) => {
  if (isLost) throw Object.assign(new Error(code), { code });
};

/** Answers as the library does on a phone. */
const library = {
  initConnection: async () => !(isLost = false),
  purchaseUpdatedListener: (listener: Listener) => void (told.purchase = listener),
  purchaseErrorListener: (listener: Listener) => void (told.error = listener),
  fetchProducts: async ({ type }: { type: string }) => {
    failIfLost('not-prepared');
    return [
      { id: 'unknown', productStatusAndroid: 'not-found', subscriptionOffers: [] },
      type === 'subs'
        ? {
            id: 'plan',
            productStatusAndroid: 'ok',
            subscriptionOffers: [offer('monthly'), offer('first-purchase'), offer('')],
          }
        : {
            id: 'pack',
            productStatusAndroid: 'ok',
            displayPrice: 'US$0.99',
            price: 0.99,
            currency: 'USD',
          },
    ];
  },
  getAvailablePurchases: async () => {
    failIfLost('service-error');
    return [
      { productId: 'pack', purchaseState: 'pending' },
      {
        productId: 'plan',
        purchaseState: 'purchased',
        isAcknowledgedAndroid: true,
        obfuscatedAccountIdAndroid: 'me',
      },
    ];
  },
  requestPurchase: vi.fn(async (_: object) => {
    const code = isLost ? 'service-disconnected' : 'user-cancelled';
    told.error({ code, message: code });
    throw Object.assign(new Error(code), { code });
  }),
  acknowledgePurchaseAndroid: async (token: string) => token === 'good',
};
vi.mock('expo-iap', () => library);

const offer = (id: string) => ({
  id,
  basePlanIdAndroid: 'monthly',
  offerTokenAndroid: `token of ${id}`,
  pricingPhasesAndroid: {
    pricingPhaseList: [
      { formattedPrice: '₩4,900', priceAmountMicros: '4900000000', recurrenceMode: 1 },
    ],
  },
});

const billing = createBilling(loadPlayStore);

test('only the offers of a promotion have an id, and what isn’t sold is left out', async () => {
  const [plan, ...others] = await billing.fetchSubscriptions(['unknown', 'plan']);
  expect(others).toEqual([]);
  // An offer with an empty id is not the regular one.
  expect(plan!.offers.map(({ offerId }) => offerId)).toEqual([undefined, 'first-purchase', '']);
  expect(plan!.offers[0]!.pricingPhases[0]!.priceAmountMicros).toBe(4_900_000_000);
});

test('a pack has its price as the store writes it, and as a number', async () => {
  expect(await billing.fetchProducts(['unknown', 'pack'])).toEqual([
    { productId: 'pack', localizedPrice: 'US$0.99', price: '0.99', currency: 'USD' },
  ]);
});

test('what has yet to be paid is not owned', async () => {
  expect(await billing.fetchPurchases()).toMatchObject([
    { productId: 'plan', isFinished: true, buyerId: 'me' },
  ]);
  expect(await billing.fetchPending()).toMatchObject([{ productId: 'pack' }]);
});

test('what the store tells arrives once, and an unpaid purchase counts as none', async () => {
  const [purchases, errors] = [vi.fn(), vi.fn()];
  billing.on('purchase', purchases);
  billing.on('error', ({ code }) => errors(code));
  await billing.requestSubscription({ productId: 'plan', offerToken: 'token of monthly' });
  told.purchase({ productId: 'plan', purchaseState: 'pending' });
  told.purchase({ productId: 'plan', purchaseState: 'purchased', purchaseToken: 'good' });
  expect(errors.mock.calls.flat()).toEqual(['E_USER_CANCELLED', 'E_DEFERRED_PAYMENT']);
  expect(purchases.mock.calls).toMatchObject([[{ productId: 'plan', purchaseToken: 'good' }]]);
});

test('a larger plan takes the place of the old one, at its full price', async () => {
  const old = { productId: 'small', purchaseToken: 'token of small', isFinished: true };
  await billing.requestSubscription({ productId: 'plan', offerToken: 'monthly', replaces: old });
  expect(library.requestPurchase).toHaveBeenLastCalledWith({
    type: 'subs',
    request: {
      google: expect.objectContaining({
        skus: ['plan'],
        subscriptionOffers: [{ sku: 'plan', offerToken: 'monthly' }],
        purchaseToken: 'token of small',
        subscriptionProductReplacementParams: {
          oldProductId: 'small',
          replacementMode: 'charge-full-price',
        },
      }),
    },
  });
});

test('after the store’s service has restarted, prices and purchases are there, and nothing is bought twice', async () => {
  isLost = true;
  expect(await billing.fetchProducts(['pack'])).toHaveLength(1);
  isLost = true;
  expect(await billing.fetchPurchases()).toHaveLength(1);

  isLost = true;
  library.requestPurchase.mockClear();
  await billing.requestProduct({ productId: 'pack' });
  await vi.waitFor(() => expect(isLost).toBe(false));
  expect(library.requestPurchase).toHaveBeenCalledOnce();
});

test('a purchase that the store did not take as finished is not reported as such', async () => {
  const finish = (purchaseToken: string) =>
    billing.finishTransaction({ productId: 'plan', purchaseToken, isFinished: false }, false);
  await finish('good');
  await expect(finish('stale')).rejects.toMatchObject({ code: 'E_SERVICE_ERROR' });
});

test('a silent store holds nobody for long', async () => {
  vi.useFakeTimers();
  const silent = createBilling(async () => ({ open: () => new Promise(() => {}) }) as never);
  const answer = expect(silent.fetchPurchases()).rejects.toMatchObject({
    code: 'E_SERVICE_TIMEOUT',
  });
  await vi.advanceTimersByTimeAsync(5000);
  await answer;
  vi.useRealTimers();
});
