import { queryOptions, useSuspenseQuery } from '@tanstack/react-query';
import { PACK_IDS } from '@/domain/shop';
import { billing } from '@/platform/billing';
import { QUERY_KEYS } from '../constants/queryKeys';
import { FRESH_FOR_MS } from '../queryClient';

/** What the phone's store asks for card packs, read once for all pages. */
export const iapProductsQuery = queryOptions({
  queryKey: QUERY_KEYS.iapProduct,
  queryFn: () => billing.fetchProducts([...PACK_IDS]),
  // With an empty list nothing can be bought, so the next page asks again.
  staleTime: ({ state }) => (state.data?.length ? FRESH_FOR_MS : 0),
});

export function useGetIAPProducts() {
  const { data: iapProducts } = useSuspenseQuery(iapProductsQuery);
  return { iapProducts };
}
