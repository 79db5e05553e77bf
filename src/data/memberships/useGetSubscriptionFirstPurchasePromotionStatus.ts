import { subscriptionApi, type Promotion } from '@/domain/memberships';
import { artistQuery, useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';
import { FIRST_PURCHASE } from './queries';

const options = {
  queryKey: QUERY_KEYS.subscription.promotionStatus,
  queryFnController: ({ artistId, promotion }: { artistId: string; promotion: Promotion }) =>
    subscriptionApi.getPromotionStatus(artistId, promotion),
  params: { promotion: FIRST_PURCHASE },
  staleTime: 0,
  gcTime: 0,
};

export const promotionStatusQuery = (artistId: string) => artistQuery(options, artistId);

/** How the user stands with the selected artist's offer for first purchases. Every visit asks anew. */
export function useGetSubscriptionFirstPurchasePromotionStatus() {
  const { data, isFetching } = useArtistSuspenseQuery(options);
  return { ...data, isFetching };
}
