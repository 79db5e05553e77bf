import type {
  PricingPhase,
  StoreProduct,
  StoreSubscription,
  StoreSubscriptionOffer,
} from '@/platform/billing/contract';
import { artists } from './artists';

const won = (amount: number) => `₩${amount.toLocaleString('en-US')}`;

/** Prices in won. */
const packPrices: Readonly<Record<string, number>> = {
  'com.welmora.vossel.oriv01': 4_400,
  'com.welmora.vossel.oriv01.bundle3': 12_500,
  'com.welmora.vossel.oriv01.bundle5': 20_000,
  'com.welmora.vossel.oriv01.bundle10': 38_000,
  'com.welmora.vossel.bundle1.2025': 4_400,
  'com.welmora.vossel.bundle4.2025': 17_000,
  'com.welmora.vossel.bundle8.2025': 32_000,
  'com.welmora.vossel.bundle12.2025': 45_500,
  'com.welmora.motion.vossel.bundle1.2025': 6_600,
  'com.welmora.motion.vossel.bundle4.2025': 25_500,
  'com.welmora.motion.vossel.bundle8.2025': 48_000,
  'com.welmora.motion.vossel.bundle12.2025': 68_500,
  'com.welmora.8800.vossel.bundle1.2025': 8_800,
  'com.welmora.34000.vossel.bundle4.2025': 34_000,
  'com.welmora.64000.vossel.bundle8.2025': 64_000,
  'com.welmora.91000.vossel.bundle12.2025': 91_000,
};

/** The server still lists it, but the store doesn't sell it any more. */
const WITHDRAWN = 'com.welmora.vossel.oriv01.bundle10';

export const packsOnSale: readonly StoreProduct[] = Object.entries(packPrices)
  .filter(([productId]) => productId !== WITHDRAWN)
  .map(([productId, price]) => ({
    productId,
    localizedPrice: won(price),
    price: String(price),
    currency: 'KRW',
  }));

/** What the server lists for a pack. */
export const listPriceOf = (productId: string): number => packPrices[productId] ?? 0;

/** What a month costs, by the number of channels. */
export const planPrices: Readonly<Record<number, number>> = { 1: 4_900, 3: 12_900, 5: 19_900 };
export const BASE_PLAN = 'monthly';

const phase = (amount: number, recurrenceMode: number): PricingPhase => ({
  formattedPrice: won(amount),
  priceAmountMicros: amount * 1_000_000,
  recurrenceMode,
});

function offersOf(productId: string, price: number): StoreSubscriptionOffer[] {
  const offer = (offerId: string | undefined, pricingPhases: PricingPhase[]) => ({
    basePlanId: BASE_PLAN,
    offerId,
    offerToken: [productId, BASE_PLAN, offerId].filter(Boolean).join('/'),
    pricingPhases,
  });
  return [
    offer('first-purchase-package', [phase(price / 2, 2), phase(price, 1)]),
    offer(undefined, [phase(price, 1)]),
  ];
}

export const planIdOf = (artistId: string, quantity: number) => `${artistId}.monthly.${quantity}`;

export const plansOnSale: readonly StoreSubscription[] = artists.flatMap(({ id }) =>
  Object.entries(planPrices).map(([quantity, price]) => {
    const productId = planIdOf(id, Number(quantity));
    return { productId, offers: offersOf(productId, price) };
  }),
);
