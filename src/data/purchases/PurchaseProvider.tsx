import { useEffect, useState, type ReactNode } from 'react';
import { billing } from '@/platform/billing';
import type { StoreSubscription } from '@/platform/billing/contract';
import { PurchaseContext, type PurchaseActions, type PurchaseOutcome } from './PurchaseContext';

/** Holds what the phone's store tells, for every screen. */
export function PurchaseProvider({ children }: { children: ReactNode }) {
  const [isConnected, setConnected] = useState(false);
  const [outcome, setOutcome] = useState<PurchaseOutcome>({});
  const [subscriptions, setSubscriptions] = useState<StoreSubscription[]>([]);

  useEffect(() => {
    const stops = [
      billing.on('connection', setConnected),
      billing.on('purchase', (currentPurchase) => setOutcome({ currentPurchase })),
      billing.on('error', (currentPurchaseError) => setOutcome({ currentPurchaseError })),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);

  const [actions] = useState((): PurchaseActions => {
    let queries = 0;
    return {
      requestSubscription: billing.requestSubscription,
      fetchSubscriptions: async (productIds) => {
        const query = ++queries;
        const found = await billing.fetchSubscriptions(productIds);
        // A slow answer must not replace that to a later question.
        if (query === queries) setSubscriptions(found);
      },
      finishTransaction: async (purchase, isConsumable) => {
        await billing.finishTransaction(purchase, isConsumable);
        setOutcome((now) =>
          now.currentPurchase?.purchaseToken === purchase.purchaseToken ? {} : now,
        );
      },
    };
  });

  return (
    <PurchaseContext value={{ isConnected, subscriptions, ...outcome, ...actions }}>
      {children}
    </PurchaseContext>
  );
}
