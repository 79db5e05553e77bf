import type {
  ProductAndroid,
  ProductSubscriptionAndroid,
  PurchaseAndroid,
  PurchaseState,
} from 'expo-iap';
import { BillingError } from './BillingError';
import type { LoadStore } from './createBilling';
import { isSold, toBillingError, toProduct, toPurchase, toSubscription } from './fromPlayStore';

const ask = <Answer>(request: Promise<Answer>): Promise<Answer> =>
  request.catch((failure: unknown) => {
    throw toBillingError(failure);
  });

export const loadPlayStore: LoadStore = async (emit) => {
  const store = await import('expo-iap');

  store.purchaseUpdatedListener((purchase) => {
    // Nobody has paid yet; the store reports it again when somebody has.
    if (purchase.purchaseState === 'pending') {
      emit('error', new BillingError('E_DEFERRED_PAYMENT', undefined, purchase.productId));
    } else {
      emit('purchase', toPurchase(purchase as PurchaseAndroid));
    }
  });
  store.purchaseErrorListener((error) => emit('error', toBillingError(error)));

  /** It lasts until the buyer is done, and the listeners above hear how that ended. */
  const request = (what: Parameters<typeof store.requestPurchase>[0]) =>
    void store.requestPurchase(what).catch(() => undefined);

  const purchasesThatAre = async (state: PurchaseState) =>
    (await ask(store.getAvailablePurchases()))
      .filter(({ purchaseState }) => purchaseState === state)
      .map((purchase) => toPurchase(purchase as PurchaseAndroid));

  return {
    open: async () => void (await ask(store.initConnection())),
    end: async () => void (await ask(store.endConnection())),

    fetchProducts: async (productIds) => {
      const found = await ask(store.fetchProducts({ skus: productIds, type: 'in-app' }));
      return (found as ProductAndroid[]).filter(isSold).map(toProduct);
    },

    fetchSubscriptions: async (productIds) => {
      const found = await ask(store.fetchProducts({ skus: productIds, type: 'subs' }));
      return (found as ProductSubscriptionAndroid[]).filter(isSold).map(toSubscription);
    },

    fetchPurchases: () => purchasesThatAre('purchased'),
    fetchPending: () => purchasesThatAre('pending'),

    requestProduct: async ({ productId, buyerId, purchaseId }) =>
      request({
        type: 'in-app',
        request: {
          google: {
            skus: [productId],
            obfuscatedAccountId: buyerId,
            obfuscatedProfileId: purchaseId,
          },
        },
      }),

    requestSubscription: async ({ productId, offerToken, replaces, buyerId, purchaseId }) =>
      request({
        type: 'subs',
        request: {
          google: {
            skus: [productId],
            subscriptionOffers: [{ sku: productId, offerToken }],
            obfuscatedAccountId: buyerId,
            obfuscatedProfileId: replaces ? undefined : purchaseId,
            purchaseToken: replaces?.purchaseToken,
            subscriptionProductReplacementParams: replaces && {
              oldProductId: replaces.productId,
              replacementMode: 'charge-full-price',
            },
          },
        },
      }),

    finishTransaction: async ({ purchaseToken = '' }, isConsumable) => {
      const finish = isConsumable ? store.consumePurchaseAndroid : store.acknowledgePurchaseAndroid;
      if (!(await ask(finish(purchaseToken)))) throw new BillingError('E_SERVICE_ERROR');
    },
  };
};
