import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { artistQuery, useCurrentArtistId, useReadTogether } from '@/data';
import {
  iapProductsQuery,
  shopCategoriesQuery,
  useGetIAPProducts,
  useGetServerTime,
  useGetShopCategories,
  useGetShopProducts,
} from '@/data/shop';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import type { ShopProduct } from '@/domain/shop';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { isOnSale } from '../isOnSale';
import { productProperties } from '../productProperties';

/** The products that stand side by side. */
export type ProductRow = (ShopProduct | null)[];

interface ShopOptions {
  navigation: MainScreenProps<'Shop'>['navigation'];
  checkIsMaintenance: () => Promise<unknown>;
}

const ALL = 0;

export function useShopViewModel({ navigation, checkIsMaintenance }: ShopOptions) {
  useReadTogether(iapProductsQuery, artistQuery(shopCategoriesQuery, useCurrentArtistId()));
  const { iapProducts } = useGetIAPProducts();
  const { productCategories, refetchProductCategories } = useGetShopCategories();
  const [selectedCategory, setSelectedCategory] = useState(ALL);
  const products = useGetShopProducts(iapProducts, selectedCategory);
  const { fetchServerTime } = useGetServerTime();
  const [showNotAvailableModal, setShowNotAvailableModal] = useState(false);
  const ifStillHere = useIfStillHere();
  const categoryListRef = useRef<ScrollView>(null);
  const flatListRef = useRef<FlashListRef<ProductRow>>(null);

  const scrollToTop = (animated: boolean) =>
    flatListRef.current?.scrollToOffset({ offset: 0, animated });

  const onRefresh = async () => {
    setShowNotAvailableModal(false);
    setSelectedCategory(ALL);
    categoryListRef.current?.scrollTo({ x: 0 });
    await checkIsMaintenance();
    await products.refetch();
    await refetchProductCategories();
  };

  const openDetail = (product: ShopProduct) =>
    navigation.push('ShopDetail', {
      product,
      onRefresh: () => {
        scrollToTop(false);
        void onRefresh();
      },
    });

  const [isOpening, onShopDetailPressed] = useOneAtATime(async (product: ShopProduct) => {
    const about = productProperties(product);
    const { isFirstPurchase } = product;
    logEvent(ANALYTICS_EVENT_KEY.CLICK_SHOP_DETAIL, { ...about, isfirstpurchase: isFirstPurchase });
    try {
      const serverTime = await fetchServerTime();
      ifStillHere(() => {
        if (isOnSale(product, serverTime)) return openDetail(product);
        setShowNotAvailableModal(true);
        logEvent(ANALYTICS_EVENT_KEY.VIEW_SHOP_SALES_END, { ...about, from: 'main' });
      });
    } catch (failure) {
      AppLogger.warn('Nobody knows whether the product is on sale', failure);
    }
  });

  return {
    shopProducts: products.data,
    shopProductsCount: products.count,
    isLoadingMore: products.isLoadingMore,
    productCategories,
    selectedCategory,
    onCategoryPressed: (id: number) => {
      const type = productCategories.find((category) => category.id === id)?.title;
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SHOP_CATEGORY_FILTER, { type });
      setSelectedCategory(id);
      scrollToTop(true);
    },
    isOpening,
    onShopDetailPressed,
    onRefresh,
    onEndReached: products.fetchNextPage,
    showNotAvailableModal,
    flatListRef,
    categoryListRef,
  };
}
