import type { ProductSubscriptionAndroid, PurchaseAndroid } from 'expo-iap';
import { BillingError } from './BillingError';
import type { Purchase, StoreSubscription } from './contract';

export function toBillingError(failure: unknown): BillingError {
  const { code, message } = failure as { code?: string; message?: string };
  return new BillingError(`E_${(code ?? 'unknown').replace(/-/g, '_').toUpperCase()}`, message);
}

export const toPurchase = (purchase: PurchaseAndroid): Purchase => ({
  productId: purchase.productId,
  purchaseToken: purchase.purchaseToken ?? undefined,
  orderId: purchase.transactionId ?? undefined,
  packageName: purchase.packageNameAndroid ?? undefined,
  receipt: purchase.dataAndroid ?? undefined,
});

export const toSubscription = ({
  id: productId,
  subscriptionOffers,
}: ProductSubscriptionAndroid): StoreSubscription => ({
  productId,
  offers: subscriptionOffers.map((offer) => ({
    basePlanId: offer.basePlanIdAndroid ?? '',
    // The base plan's own offer bears the plan's id.
    offerId: offer.id === offer.basePlanIdAndroid ? undefined : offer.id,
    offerToken: offer.offerTokenAndroid ?? '',
    pricingPhases: (offer.pricingPhasesAndroid?.pricingPhaseList ?? []).map((phase) => ({
      formattedPrice: phase.formattedPrice,
      priceAmountMicros: Number(phase.priceAmountMicros),
      recurrenceMode: phase.recurrenceMode,
    })),
  })),
});
