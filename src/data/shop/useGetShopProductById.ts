import { useMutation } from '@tanstack/react-query';
import { getLanguageHeader } from '@/core/api';
import { attachIapToShopProducts, getProduct, getShopProductsAdapter } from '@/domain/shop';
import type { StoreProduct } from '@/platform/billing/contract';

/** Reads one product, for whoever comes with its id alone. */
export function useGetShopProductById(storeProducts: readonly StoreProduct[]) {
  const { mutateAsync: fetchProductById } = useMutation({
    mutationFn: async (id: string) => {
      const { data } = await getProduct().productControllerGetProductV2(id, getLanguageHeader());
      return attachIapToShopProducts(getShopProductsAdapter([data]), storeProducts)[0]!;
    },
  });
  return { fetchProductById };
}
