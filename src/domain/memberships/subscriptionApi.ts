import { getHttpClient } from '@/core/api';
import type { FirstPurchasePromotionStatus, MySubscription, SubscriptionProduct } from './records';

const V3 = '/bff/v3/subscription';

type Headers = Record<string, string>;
/** The one promotion that there is. */
export type Promotion = 'first_purchase';

/** The server's operations on memberships. */
export const subscriptionApi = {
  getSubscription: (artistId: string) =>
    getHttpClient().get<MySubscription>(V3, { params: { artistId } }),

  getSubscriptionProducts: (artistId: string, promotion?: Promotion, headers?: Headers) =>
    getHttpClient().get<SubscriptionProduct>('/bff/v4/subscription/product', {
      params: { artistId, platform: 'android', promotion },
      headers,
    }),

  getPromotionStatus: (artistId: string, promotion: Promotion) =>
    getHttpClient().get<FirstPurchasePromotionStatus>(`${V3}/promotion-status`, {
      params: { promotion, artistId },
    }),

  /** The token is that of the purchase. */
  completeSubscriptionPurchase: (platformToken: string, purchaseId: string) =>
    getHttpClient().post(V3, { platformToken, purchaseId }),

  /** Refused when the store's account pays another user's membership. Here the token is an order's id. */
  postAccountGuard: (platformToken: string) =>
    getHttpClient().post(`${V3}/account-guard`, { platformToken }),
};
