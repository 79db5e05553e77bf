import { subscriptionApi, type Promotion, type SubscriptionProduct } from '@/domain/memberships';
import { mapWhole, withParts } from '@/domain/wholeRecords';
import { artistQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';

/** Somebody may have become a member, or paid, since the page was last here. */
const ALWAYS_ASKED = { staleTime: 0, refetchOnReconnect: true } as const;

export const mySubscriptionOptions = {
  ...ALWAYS_ASKED,
  queryKey: QUERY_KEYS.subscription.mySubscription,
  queryFnController: ({ artistId }: { artistId: string }) =>
    subscriptionApi.getSubscription(artistId),
};

export const wholePlans = ({ productV2Skus }: SubscriptionProduct): SubscriptionProduct => ({
  productV2Skus: mapWhole(productV2Skus, (plan) => withParts(plan, 'sku')),
});

export const subscriptionProductsOptions = {
  ...ALWAYS_ASKED,
  queryKey: QUERY_KEYS.subscription.products,
  queryFnController: ({ artistId }: { artistId: string }, headers: Record<string, string>) =>
    subscriptionApi.getSubscriptionProducts(artistId, undefined, headers),
  select: wholePlans,
};

/** For reads outside a component. */
export const mySubscriptionQuery = (artistId: string) =>
  artistQuery(mySubscriptionOptions, artistId);

export const FIRST_PURCHASE: Promotion = 'first_purchase';
