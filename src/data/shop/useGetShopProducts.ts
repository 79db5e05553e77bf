import { keepPreviousData, type InfiniteData } from '@tanstack/react-query';
import {
  attachIapToShopProducts,
  getProduct,
  getShopProductsAdapter,
  type ProductPage,
} from '@/domain/shop';
import { mapWhole } from '@/domain/wholeRecords';
import type { StoreProduct } from '@/platform/billing/contract';
import { askForNextPage, joinPages, useArtistSuspenseInfiniteQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';

const PAGE_SIZE = 10;

const itemsOf = ({ items }: ProductPage) => items;
const join = joinPages(itemsOf, ({ id }) => id);

const toProducts = (list: InfiniteData<ProductPage>) => ({
  count: list.pages[0]?.count ?? 0,
  products: mapWhole(join(list), (product) => getShopProductsAdapter([product])).flat(),
});

/**
 * The products of the selected artist, in one category or (0) in all. The screen waits for the first page;
 * another category's list stays until then.
 */
export function useGetShopProducts(storeProducts: readonly StoreProduct[], categoryId = 0) {
  const list = useArtistSuspenseInfiniteQuery({
    queryKey: QUERY_KEYS.product.list,
    queryFnController: getProduct().productControllerGetProductV2List,
    params: { take: PAGE_SIZE, skip: 0, ...(categoryId !== 0 && { categoryId }) },
    initialPageParam: 0,
    nextPageParamName: 'skip',
    itemsOf,
    getNextPageParam: ({ count }, pages) => {
      const loaded = pages.flatMap(itemsOf).length;
      return loaded < count ? loaded : undefined;
    },
    select: toProducts,
    placeholderData: keepPreviousData,
  });
  return {
    data: attachIapToShopProducts(list.data.products, storeProducts),
    count: list.data.count,
    fetchNextPage: () => askForNextPage(list),
    isLoadingMore: list.isFetchingNextPage,
    isRefetching: list.isRefetching,
    refetch: list.refetch,
  };
}
