import { callService, HostedServiceError, onServiceEvent } from '../hosted/hostedService';
import { BillingError } from './BillingError';
import type { Purchase, StoreSubscription } from './contract';
import { createBilling } from './createBilling';

const SERVICE = 'billing';

async function ask<Answer = void>(operation: string, body?: Record<string, unknown>) {
  try {
    return await callService<Answer>(SERVICE, operation, body);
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
  onServiceEvent<{ code: string }>(SERVICE, 'error', ({ code }) =>
    emit('error', new BillingError(code)),
  );
  return {
    open: () => ask('open'),
    end: () => ask('end'),
    fetchSubscriptions: (productIds) =>
      ask<StoreSubscription[]>('fetch-subscriptions', { productIds }),
    requestSubscription: (request) => ask('request-subscription', { ...request }),
    finishTransaction: ({ purchaseToken }, isConsumable) =>
      ask('finish-transaction', { purchaseToken, isConsumable }),
  };
});
