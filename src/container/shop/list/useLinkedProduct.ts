import { useEffect, useEffectEvent } from 'react';
import { AppLogger } from '@/core/logger';
import { useGetIAPProducts, useGetShopProductById } from '@/data/shop';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';

interface LinkedProductOptions extends MainScreenProps<'Shop'> {
  /** Nothing is sold during maintenance, so a link waits until it is known that there is none. */
  isOpen: boolean;
  onRefresh: () => void;
}

/** Opens the product that a link to the shop names, once. */
export function useLinkedProduct({ navigation, route, isOpen, onRefresh }: LinkedProductOptions) {
  const productId = route.params?.productId;
  const { iapProducts } = useGetIAPProducts();
  const { fetchProductById } = useGetShopProductById(iapProducts);
  const ifStillHere = useIfStillHere();
  const isInFront = useIsInFront();

  const open = useEffectEvent(async (id: string) => {
    try {
      const product = await fetchProductById(id);
      ifStillHere(() => navigation.push('ShopDetail', { product, onRefresh }));
    } catch (failure) {
      AppLogger.warn(`The linked product ${id} can't be shown`, failure);
    } finally {
      navigation.setParams({ productId: undefined });
    }
  });

  useEffect(() => {
    // Web pages of the app pass on a number where they mean none.
    const isProduct = typeof productId === 'string' && productId !== '' && productId !== '-1';
    if (isInFront && isOpen && isProduct) void open(productId);
  }, [isInFront, isOpen, productId]);
}
