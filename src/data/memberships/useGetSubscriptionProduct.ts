import { subscriptionApi, type Promotion } from '@/domain/memberships';
import { artistQuery, useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';
import { wholePlans } from './queries';

const optionsFor = (promotion: Promotion) => ({
  queryKey: QUERY_KEYS.subscription.product,
  queryFnController: ({ artistId }: { artistId: string }, headers: Record<string, string>) =>
    subscriptionApi.getSubscriptionProducts(artistId, promotion, headers),
  select: wholePlans,
});

export const promotionPlansQuery = (artistId: string, promotion: Promotion) =>
  artistQuery(optionsFor(promotion), artistId);

/** The plans that a promotion of the selected artist offers. */
export function useGetSubscriptionProduct({ promotion }: { promotion: Promotion }) {
  const { data: subscriptionProduct } = useArtistSuspenseQuery(optionsFor(promotion));
  return { subscriptionProduct };
}
