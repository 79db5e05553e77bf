import { toSubscriptionList, type SubscriptionList } from '@/domain/memberships';
import { artistQuery, useCurrentArtistId, useReadTogether } from '../artistQueries';
import { mySubscriptionQuery, subscriptionProductsOptions } from './queries';
import { useGetSubscription } from './useGetSubscription';
import { useGetSubscriptionProducts } from './useGetSubscriptionProducts';

/** The plans of the selected artist as the user sees them. The screen waits for them. */
export function useSubscriptionList(): SubscriptionList {
  const artistId = useCurrentArtistId();
  useReadTogether(
    mySubscriptionQuery(artistId),
    artistQuery(subscriptionProductsOptions, artistId),
  );
  const { data: mine } = useGetSubscription();
  const { data: plans } = useGetSubscriptionProducts();
  return toSubscriptionList(plans.productV2Skus, mine);
}
