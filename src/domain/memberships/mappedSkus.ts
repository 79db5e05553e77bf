import type { StoreSubscription, StoreSubscriptionOffer } from '@/platform/billing/contract';
import { formatNumbersOnlyWithComma } from '@/utils/numberFormat';
import type { ProductV2Sku } from './records';
import type { SubscriptionList } from './subscriptionList';

/** A plan with what the phone's store asks for it. */
export interface MappedSku extends ProductV2Sku {
  /** What the user pays now. Empty for a plan that nobody sells any more. */
  displayPrice: string;
  /** A whole number as text, "0" without a discount. */
  discountPercentage: string;
  /** What as many channels would cost one by one. */
  regularPrice: string;
  /** Absent for the regular price. */
  offerId?: string;
  /** Names this price to the store. A plan without one can't be bought. */
  offerToken?: string;
}

const MICROS = 1_000_000;
const amountOf = ({ priceAmountMicros }: { priceAmountMicros: number }) =>
  priceAmountMicros / MICROS;

/** The phase that goes on without end; the others are discounts at the beginning. */
const regularPhaseOf = ({ pricingPhases }: StoreSubscriptionOffer) =>
  pricingPhases.find(({ recurrenceMode }) => recurrenceMode === 1) ?? pricingPhases[0];

/** The amount, written as the store writes this price. */
export function extractCurrencySymbol(formattedPrice: string, amount: number): string {
  const symbol = formattedPrice.replace(/[\d,.]+/g, '').trim();
  const number = formatNumbersOnlyWithComma(amount);
  if (formattedPrice.startsWith(symbol)) return symbol + number;
  return `${number} ${symbol}`;
}

/** The price of one channel, 0 when the store doesn't tell. */
function unitPriceOf(bundleCode: string, subscriptions: readonly StoreSubscription[]): number {
  const offers = subscriptions.find(({ productId }) => productId === bundleCode)?.offers ?? [];
  const offer = offers.find(({ offerId }) => offerId === undefined) ?? offers[0];
  const phase = offer && regularPhaseOf(offer);
  return phase ? amountOf(phase) : 0;
}

function offerFor(
  { sku }: ProductV2Sku,
  subscriptions: readonly StoreSubscription[],
  offerKey: string | undefined,
): StoreSubscriptionOffer | undefined {
  const product = subscriptions.find(({ productId }) => productId === sku.bundleCode);
  const offers = product?.offers.filter(({ basePlanId }) => basePlanId === sku.planId) ?? [];
  const wanted = offers.find(({ offerId }) =>
    offerKey ? offerId?.includes(offerKey) : offerId === undefined,
  );
  return wanted ?? offers[0];
}

function withPrice(
  plan: ProductV2Sku,
  unitPrice: number,
  offer: StoreSubscriptionOffer | undefined,
): MappedSku {
  const now = offer?.pricingPhases[0];
  if (!offer || !now) {
    const { nowPriceInKrw } = plan.sku;
    const displayPrice = nowPriceInKrw ? `₩${formatNumbersOnlyWithComma(nowPriceInKrw)}` : '';
    return { ...plan, displayPrice, discountPercentage: '0', regularPrice: '' };
  }
  const regularAmount = unitPrice * plan.quantity;
  const discount = regularAmount && ((regularAmount - amountOf(now)) / regularAmount) * 100;
  return {
    ...plan,
    displayPrice: now.formattedPrice,
    discountPercentage: String(Math.max(0, Math.round(discount))),
    regularPrice: extractCurrencySymbol(
      regularPhaseOf(offer)?.formattedPrice ?? now.formattedPrice,
      regularAmount,
    ),
    offerId: offer.offerId,
    offerToken: offer.offerToken,
  };
}

export interface PlanPricing {
  subscriptionList: SubscriptionList;
  iapSubscriptions: readonly StoreSubscription[];
  /** Part of the id of a promotion's offers; left out, plans have their regular price. */
  androidPromotionOfferKey?: string;
}

/** The user's own plan, if there is one, and those on offer, each with its price. */
export function mapServerSkus({
  subscriptionList,
  iapSubscriptions,
  androidPromotionOfferKey,
}: PlanPricing): { myMappedSku: MappedSku | null; mappedSkus: MappedSku[] } {
  const unitPrice = unitPriceOf(subscriptionList.oneQuantityItemBundleCode, iapSubscriptions);
  const toMapped = (plan: ProductV2Sku) =>
    withPrice(plan, unitPrice, offerFor(plan, iapSubscriptions, androidPromotionOfferKey));
  return {
    myMappedSku:
      subscriptionList.type === 'ACTIVE' ? toMapped(subscriptionList.mySubscription.sku) : null,
    mappedSkus: subscriptionList.subscriptionProducts.map(toMapped),
  };
}
