import { createContext, useContext } from 'react';
import type { Purchase, StoreSubscription, SubscriptionRequest } from '@/platform/billing/contract';
import type { BillingError } from '@/platform/billing/BillingError';

/** What the phone's store has told last. A purchase takes the place of an error, and an error that of a purchase. */
export interface PurchaseOutcome {
  /** Held until it is finished. */
  currentPurchase?: Purchase;
  currentPurchaseError?: BillingError;
}

export interface PurchaseActions {
  /** Puts what the store sells under these ids into `subscriptions`. */
  fetchSubscriptions(productIds: string[]): Promise<void>;
  requestSubscription(request: SubscriptionRequest): Promise<void>;
  finishTransaction(purchase: Purchase, isConsumable: boolean): Promise<void>;
}

export interface PurchaseContextValue extends PurchaseOutcome, PurchaseActions {
  isConnected: boolean;
  subscriptions: StoreSubscription[];
}

export const PurchaseContext = createContext<PurchaseContextValue | null>(null);

export function usePurchases(): PurchaseContextValue {
  const purchases = useContext(PurchaseContext);
  if (!purchases) throw new Error('Purchases are known only below the PurchaseProvider');
  return purchases;
}
