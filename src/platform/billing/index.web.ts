import { callService, HostedServiceError, onServiceEvent } from '../hosted/hostedService';
import { simulatedPhone } from '../phone/simulatedPhone';
import { BillingError } from './BillingError';
import type { Purchase, StoreProduct, StoreSubscription } from './contract';
import { createBilling } from './createBilling';

const SERVICE = 'billing';

async function ask<Answer = void>(operation: string, body?: object) {
  try {
    const account = simulatedPhone.storeAccount();
    return await callService<Answer>(SERVICE, operation, { account, ...body });
  } catch (failure) {
    throw new BillingError(
      failure instanceof HostedServiceError ? failure.code : 'E_NETWORK_ERROR',
      String(failure),
    );
  }
}

/** The browser has no store; the sandbox's stands in for it. */
export const billing = createBilling(async (emit) => {
  onServiceEvent<Purchase>(SERVICE, 'purchase', (purchase) => emit('purchase', purchase));
  onServiceEvent<{ code: string; productId: string }>(SERVICE, 'error', ({ code, productId }) =>
    emit('error', new BillingError(code, undefined, productId)),
  );
  return {
    open: () => ask('open'),
    end: () => ask('end'),
    fetchProducts: (productIds) => ask<StoreProduct[]>('fetch-products', { productIds }),
    fetchSubscriptions: (productIds) =>
      ask<StoreSubscription[]>('fetch-subscriptions', { productIds }),
    fetchPurchases: () => ask<Purchase[]>('fetch-purchases'),
    fetchPending: () => ask<Purchase[]>('fetch-pending'),
    requestProduct: (request) => ask('request-product', request),
    requestSubscription: (request) => ask('request-subscription', request),
    finishTransaction: ({ purchaseToken }, isConsumable) =>
      ask('finish-transaction', { purchaseToken, isConsumable }),
  };
});
