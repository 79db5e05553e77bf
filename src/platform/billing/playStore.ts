import type { ProductSubscriptionAndroid, PurchaseAndroid } from 'expo-iap';
import { BillingError } from './BillingError';
import type { LoadStore } from './createBilling';
import { toBillingError, toPurchase, toSubscription } from './fromPlayStore';

const ask = <Answer>(request: Promise<Answer>): Promise<Answer> =>
  request.catch((failure: unknown) => {
    throw toBillingError(failure);
  });

export const loadPlayStore: LoadStore = async (emit) => {
  const store = await import('expo-iap');

  store.purchaseUpdatedListener((purchase) => {
    // Nobody has paid yet; the store reports it again when somebody has.
    if (purchase.purchaseState === 'pending') {
      emit('error', new BillingError('E_DEFERRED_PAYMENT'));
    } else {
      emit('purchase', toPurchase(purchase as PurchaseAndroid));
    }
  });
  store.purchaseErrorListener((error) => emit('error', toBillingError(error)));

  return {
    open: async () => void (await ask(store.initConnection())),
    end: async () => void (await ask(store.endConnection())),

    fetchSubscriptions: async (productIds) => {
      const found = await ask(store.fetchProducts({ skus: productIds, type: 'subs' }));
      return (found as ProductSubscriptionAndroid[])
        .filter(({ subscriptionOffers }) => subscriptionOffers.length > 0)
        .map(toSubscription);
    },

    requestSubscription: async ({ productId, offerToken, replaces }) => {
      const google = {
        skus: [productId],
        subscriptionOffers: offerToken ? [{ sku: productId, offerToken }] : null,
        purchaseToken: replaces?.purchaseToken,
        subscriptionProductReplacementParams: replaces && {
          oldProductId: replaces.productId,
          replacementMode: 'charge-full-price' as const,
        },
      };
      // It lasts until the buyer is done, and the listeners above hear how that ended.
      store.requestPurchase({ type: 'subs', request: { google } }).catch(() => undefined);
    },

    finishTransaction: async ({ purchaseToken = '' }, isConsumable) => {
      const finish = isConsumable ? store.consumePurchaseAndroid : store.acknowledgePurchaseAndroid;
      if (!(await ask(finish(purchaseToken)))) throw new BillingError('E_SERVICE_ERROR');
    },
  };
};
