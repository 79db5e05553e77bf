import { expect, test } from 'vitest';
import type { PricingPhase, StoreSubscription } from '@/platform/billing/contract';
import { extractCurrencySymbol, mapServerSkus } from './mappedSkus';
import type { MySubscription, ProductV2Sku } from './records';
import { toSubscriptionList } from './subscriptionList';

const plan = (quantity: number, nowPriceInKrw: number): ProductV2Sku => ({
  id: `plan-${quantity}`,
  title: `${quantity} channels`,
  description: '',
  quantity,
  sku: { bundleCode: `monthly.${quantity}`, planId: 'monthly', nowPriceInKrw },
});
const plans = [plan(1, 4900), plan(3, 12900), plan(5, 19900)];

const phase = (amount: number, recurrenceMode = 1): PricingPhase => ({
  formattedPrice: `₩${amount.toLocaleString('en-US')}`,
  priceAmountMicros: amount * 1_000_000,
  recurrenceMode,
});
const offer = (offerId: string | undefined, ...pricingPhases: PricingPhase[]) => ({
  basePlanId: 'monthly',
  offerId,
  offerToken: offerId ?? 'regular',
  pricingPhases,
});
/** The largest plan isn't sold on this phone. */
const store: StoreSubscription[] = [
  {
    productId: 'monthly.1',
    offers: [
      offer('first-purchase-package-1', phase(2450, 2), phase(4900)),
      offer(undefined, phase(4900)),
    ],
  },
  { productId: 'monthly.3', offers: [offer(undefined, phase(12900))] },
];

test.each<[MySubscription, own: string | undefined, offered: number[]]>([
  [{}, undefined, [1, 3, 5]],
  [{ status: 'EXPIRED', quantity: 3 }, undefined, [1, 3, 5]],
  [{ status: 'PAUSED', quantity: 3 }, '3 channels', [5]],
  [{ status: 'ACTIVE', quantity: 5 }, '5 channels', []],
  // The plan was withdrawn; its members keep it.
  [{ status: 'ACTIVE', quantity: 2, title: 'Duo' }, 'Duo', [3, 5]],
])('a member keeps their plan and is offered larger ones: %o', (mine, own, offered) => {
  const subscriptionList = toSubscriptionList(plans, mine);
  const { myMappedSku, mappedSkus } = mapServerSkus({ subscriptionList, iapSubscriptions: store });
  expect(myMappedSku?.title).toBe(own);
  expect(mappedSkus.map(({ quantity }) => quantity)).toEqual(offered);
});

const pricesWith = (androidPromotionOfferKey?: string) =>
  mapServerSkus({
    subscriptionList: toSubscriptionList(plans),
    iapSubscriptions: store,
    androidPromotionOfferKey,
  }).mappedSkus.map((sku) => [
    sku.displayPrice,
    sku.regularPrice,
    sku.discountPercentage,
    sku.offerToken,
  ]);

test('plans cost what the store says; what it doesn’t sell has a list price and can’t be bought', () => {
  expect(pricesWith()).toEqual([
    ['₩4,900', '₩4,900', '0', 'regular'],
    ['₩12,900', '₩14,700', '12', 'regular'],
    ['₩19,900', '', '0', undefined],
  ]);
  expect(pricesWith('first-purchase-package')[0]).toEqual([
    '₩2,450',
    '₩4,900',
    '50',
    'first-purchase-package-1',
  ]);
});

test.each([
  ['4,99 €', 9.98, '9.98 €'],
  ['US$4.99', 14.97, 'US$14.97'],
  ['4,400', 13200, '13,200'],
])('an amount is written as the store writes %s', (price, amount, text) => {
  expect(extractCurrencySymbol(price, amount)).toBe(text);
});
