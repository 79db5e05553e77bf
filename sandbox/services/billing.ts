import { randomBytes } from 'node:crypto';
import type { Purchase, StoreSubscription, SubscriptionRequest } from '@/platform/billing/contract';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';

const SERVICE = 'billing';

/** The store sells a monthly subscription under every product id that it is asked for. */
const subscription = (productId: string): StoreSubscription => ({
  productId,
  offers: [
    {
      basePlanId: 'monthly',
      offerToken: `${productId}/monthly`,
      pricingPhases: [
        { formattedPrice: '₩4,900', priceAmountMicros: 4_900_000_000, recurrenceMode: 1 },
      ],
    },
  ],
});

/** The phone's store, with one buyer, who agrees to everything. */
const billing: Feature = ({ world, routes }) => {
  const owned = new Map<string, Purchase>();
  let orders = 0;
  let refusal: string | null = null;

  const sell = (productId: string): Purchase => {
    const order = { productId, orderId: `order-${++orders}`, packageName: 'app.tavio' };
    const purchaseToken = randomBytes(16).toString('base64url');
    const purchase = { ...order, purchaseToken, receipt: JSON.stringify(order) };
    owned.set(purchaseToken, purchase);
    return purchase;
  };
  const refuse = (code: string) => world.hosted.send(SERVICE, 'error', { code });

  for (const operation of ['open', 'end']) {
    routes.post(`/services/${SERVICE}/${operation}`, ({ body }) =>
      world.hosted.record(SERVICE, operation, body),
    );
  }

  routes.post(`/services/${SERVICE}/fetch-subscriptions`, ({ body }) => {
    if (!Array.isArray(body.productIds)) throw new ApiError(400, 'E_DEVELOPER_ERROR');
    return body.productIds.map(String).map(subscription);
  });

  routes.post(`/services/${SERVICE}/request-subscription`, ({ body }) => {
    world.hosted.record(SERVICE, 'request-subscription', body);
    const { productId, offerToken, replaces } = body as unknown as SubscriptionRequest;
    if (!productId) throw new ApiError(400, 'E_DEVELOPER_ERROR');
    if (refusal) {
      refuse(refusal);
      refusal = null;
      return;
    }
    const offers = subscription(productId).offers.map((offer) => offer.offerToken);
    if (offerToken && !offers.includes(offerToken)) return refuse('E_SKU_OFFER_MISMATCH');

    // Nobody pays twice for the same: what is owned is reported again.
    const former = [...owned.values()].find((purchase) => purchase.productId === productId);
    if (replaces?.purchaseToken) owned.delete(replaces.purchaseToken);
    world.hosted.send(SERVICE, 'purchase', former ?? sell(productId));
  });

  routes.post(`/services/${SERVICE}/finish-transaction`, ({ body }) => {
    world.hosted.record(SERVICE, 'finish-transaction', body);
    const token = String(body.purchaseToken);
    if (!owned.has(token)) throw new ApiError(404, 'E_ITEM_NOT_OWNED');
    if (body.isConsumable) owned.delete(token);
  });

  /** Ends the next purchase with an error: `{ refuse: "E_USER_CANCELLED" }`. */
  routes.post('/sandbox/billing', ({ body }) => {
    refusal = body.refuse ? String(body.refuse) : null;
  });
};
export default billing;
