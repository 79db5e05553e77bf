import { useQuery } from '@tanstack/react-query';
import type { ProductV2Sku } from '@/domain/memberships';
import { billing } from '@/platform/billing';
import { QUERY_KEYS } from '../constants/queryKeys';
import { FRESH_FOR_MS } from '../queryClient';

/**
 * What the phone's store asks for these plans. Each page has an answer of its own. Until the store has
 * answered, `isReady` is false; if it fails to, there are no prices, and `failure` says why.
 */
export function useStoreSubscriptions(plans: readonly ProductV2Sku[]) {
  const productIds = [...new Set(plans.map(({ sku }) => sku.bundleCode))];
  const {
    data: iapSubscriptions = [],
    isPending,
    error: failure,
  } = useQuery({
    queryKey: QUERY_KEYS.iapSubscriptions({ productIds }),
    queryFn: () => (productIds.length > 0 ? billing.fetchSubscriptions(productIds) : []),
    // With an empty list nothing can be bought, so the next page asks again.
    staleTime: ({ state }) => (state.data?.length ? FRESH_FOR_MS : 0),
    refetchOnReconnect: true,
  });
  return { iapSubscriptions, isReady: !isPending, failure };
}
