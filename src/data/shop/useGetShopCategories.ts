import { getProduct, withAllCategories, type ProductCategory } from '@/domain/shop';
import { useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';

export const shopCategoriesQuery = {
  queryKey: QUERY_KEYS.product.categories,
  queryFnController: getProduct().productControllerGetProductCategories,
  select: ({ categories }: { categories: ProductCategory[] }) =>
    withAllCategories(categories ?? []),
};

/** What the products of the selected artist can be narrowed down to. */
export function useGetShopCategories() {
  const { data: productCategories, refetch: refetchProductCategories } =
    useArtistSuspenseQuery(shopCategoriesQuery);
  return { productCategories, refetchProductCategories };
}
