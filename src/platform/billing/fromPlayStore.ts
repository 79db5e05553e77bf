import type { ProductAndroid, ProductSubscriptionAndroid, PurchaseAndroid } from 'expo-iap';
import { BillingError } from './BillingError';
import type { Purchase, StoreProduct, StoreSubscription } from './contract';

export function toBillingError(failure: unknown): BillingError {
  const { code, message, productId } = failure as Partial<
    Record<'code' | 'message' | 'productId', string | null>
  >;
  const name = `E_${(code ?? 'unknown').replace(/-/g, '_').toUpperCase()}`;
  return new BillingError(name, message ?? undefined, productId ?? undefined);
}

export const toPurchase = (purchase: PurchaseAndroid): Purchase => ({
  productId: purchase.productId,
  purchaseToken: purchase.purchaseToken ?? undefined,
  orderId: purchase.transactionId ?? undefined,
  packageName: purchase.packageNameAndroid ?? undefined,
  isFinished: purchase.isAcknowledgedAndroid ?? false,
  buyerId: purchase.obfuscatedAccountIdAndroid ?? undefined,
  purchaseId: purchase.obfuscatedProfileIdAndroid ?? undefined,
});

/** The store answers with an empty shell for an id that it doesn't sell. */
export const isSold = ({
  productStatusAndroid,
}: Pick<ProductAndroid | ProductSubscriptionAndroid, 'productStatusAndroid'>) =>
  productStatusAndroid === 'ok';

export const toProduct = ({
  id: productId,
  displayPrice: localizedPrice,
  price,
  currency,
}: ProductAndroid): StoreProduct => ({
  productId,
  localizedPrice,
  price: String(price ?? ''),
  currency,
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
