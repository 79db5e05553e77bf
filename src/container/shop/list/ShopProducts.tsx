import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFirstPurchasePromotionBanner } from '@/container/promotion';
import { useRefreshControl } from '@/data';
import { ChipButton } from '@/design-system/components/buttons';
import { LongList } from '@/design-system/components/longList';
import { TavioLoading } from '@/design-system/overlays/loading';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { chunkWithPad } from '@/utils/chunkWithPad';
import { NotAvailableModal } from '../NotAvailableModal';
import { getShopGridItemSize } from '../sizes';
import { GridItem } from './GridItem';
import { useLinkedProduct } from './useLinkedProduct';
import { useShopViewModel } from './useShopViewModel';

interface ShopProductsProps extends MainScreenProps<'Shop'> {
  /** The makers have not closed the shop. */
  isOpen: boolean;
  checkIsMaintenance: () => Promise<unknown>;
}

const COLUMNS = 2;

export function ShopProducts({ navigation, route, isOpen, checkIsMaintenance }: ShopProductsProps) {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { itemWidth, marginBetweenItem } = getShopGridItemSize(width);
  const { flatListRef, categoryListRef, ...shop } = useShopViewModel({
    navigation,
    checkIsMaintenance,
  });
  const { isPromotionBannerVisible } = useFirstPurchasePromotionBanner();
  const { isRefreshing, handleRefresh } = useRefreshControl({ refetchFunctions: [shop.onRefresh] });
  useLinkedProduct({ navigation, route, isOpen, onRefresh: () => void shop.onRefresh() });

  return (
    <>
      {shop.productCategories.length > 0 && (
        <ScrollView
          ref={categoryListRef}
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.categories}
          contentContainerStyle={styles.chips}
        >
          {shop.productCategories.map(({ id, title }) => (
            <ChipButton
              key={id}
              label={title}
              activated={id === shop.selectedCategory}
              onPress={() => shop.onCategoryPressed(id)}
            />
          ))}
        </ScrollView>
      )}
      <Text style={styles.count}>{shop.shopProductsCount}개</Text>
      <LongList
        ref={flatListRef}
        data={chunkWithPad(shop.shopProducts, COLUMNS, null)}
        keyExtractor={([first]) => first?.id ?? ''}
        renderItem={({ item: row }) => (
          <View style={[styles.row, { gap: marginBetweenItem }]}>
            {row.map((product, column) => (
              <View key={column} style={{ width: itemWidth }}>
                {product && (
                  <GridItem
                    data={product}
                    gridItemSize={itemWidth}
                    isPromoted={product.isFirstPurchase && isPromotionBannerVisible}
                    onPress={(pressed) => void shop.onShopDetailPressed(pressed)}
                  />
                )}
              </View>
            ))}
          </View>
        )}
        hasStatelessRows
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + 24 }}
        refreshing={isRefreshing}
        onRefresh={() => void handleRefresh()}
        onEndReached={shop.onEndReached}
        isLoadingMore={shop.isLoadingMore}
      />
      {shop.isOpening && <TavioLoading />}
      {shop.showNotAvailableModal && (
        <NotAvailableModal onButtonPress={() => void shop.onRefresh()} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  categories: { flexGrow: 0 },
  chips: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  count: {
    ...tavioTypography.CaptionR12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    color: tavioColors.Mono400,
  },
  row: { flexDirection: 'row', justifyContent: 'center', paddingBottom: 24 },
});
