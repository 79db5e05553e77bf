import type {
  FirstPurchasePromotionStatus,
  MySubscription,
  SubscriptionProduct,
} from '@/domain/memberships';
import { isMember } from '@/domain/memberships/subscriptionList';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor } from '../http/language';
import { requireArtist } from '../world/artists';
import { DAY } from '../world/clock';
import { plans, planTitle } from '../world/plans';
import { shopItems } from '../world/seed/shop';

const hasFirstPack = (artist: string) =>
  shopItems.some(({ artistId, isFirstPurchaseOnly }) => isFirstPurchaseOnly && artistId === artist);

const V3 = '/bff/v3/subscription';

/** Memberships, which open the channels of members. */
const subscription: Feature = ({ world, routes, url }) => {
  const { sales, store } = world;

  /** Without a status for whoever never was a member. */
  routes.get(V3, (request): MySubscription => {
    const { id } = requireArtist(request.query.get('artistId'));
    const membership = request.person.memberships[id];
    if (!membership) return {};
    const { channels, ...record } = membership;
    return { ...record, title: textFor(request, planTitle(record.quantity)) };
  });

  routes.post(V3, ({ person, body }) => {
    const [payment, { skuId }] = sales.check(person, body.platformToken, body.purchaseId);
    const plan = plans.find(({ id }) => id === skuId);
    if (!plan) throw new ApiError(400, 'INVALID_PURCHASE');
    person.memberships[plan.artistId] = {
      status: 'ACTIVE',
      quantity: plan.quantity,
      platform: 'android',
      expiryTime: new Date(payment.paidAt + 30 * DAY).toISOString(),
      channels: person.memberships[plan.artistId]?.channels ?? new Map(),
    };
  });

  routes.post(`${V3}/account-guard`, ({ person, body }) => {
    const payment = store.payments.find(({ orderId }) => orderId === body.platformToken);
    if (payment?.buyerId !== person.guid) throw new ApiError(409, 'BAD_REQUEST');
  });

  routes.get(`${V3}/promotion-status`, ({ person, query }): FirstPurchasePromotionStatus => {
    const { id } = requireArtist(query.get('artistId'));
    const offer = sales.offerTo(person, id);
    return {
      // Where no pack brings the offer, nobody is invited to it.
      ...(hasFirstPack(id) && { purchaseCount: person.firstPurchases[id] ?? 0 }),
      isSubscribed: isMember(person.memberships[id] ?? {}),
      ...(offer && {
        promotionEndDate: new Date(offer.endsAt).toISOString(),
        purchasedCollectionMember: {
          id: offer.member.id,
          name: offer.member.name,
          profileImageUrl: url + offer.member.profileImage,
        },
      }),
    };
  });

  routes.get('/bff/v4/subscription/product', (request): SubscriptionProduct => {
    const { id } = requireArtist(request.query.get('artistId'));
    const isPromotion = request.query.has('promotion');
    return {
      productV2Skus: plans
        .filter(({ artistId, quantity }) => artistId === id && (!isPromotion || quantity === 1))
        .map(({ artistId, title, description, ...plan }) => ({
          ...plan,
          title: textFor(request, title),
          description: textFor(request, description),
        })),
    };
  });
};
export default subscription;
