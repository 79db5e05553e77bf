import { subscriptionApi, type Promotion } from '@/domain/memberships';
import { useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';

/** The plans that a promotion of the selected artist offers. */
export function useGetSubscriptionProduct({ promotion }: { promotion: Promotion }) {
  const { data: subscriptionProduct } = useArtistSuspenseQuery({
    queryKey: QUERY_KEYS.subscription.product,
    queryFnController: ({ artistId }: { artistId: string }, headers) =>
      subscriptionApi.getSubscriptionProducts(artistId, promotion, headers),
  });
  return { subscriptionProduct };
}
