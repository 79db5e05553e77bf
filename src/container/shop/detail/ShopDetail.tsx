/*
 * Lays out the page of one product: banner, heading, options and description scroll, while the
 * purchase button stays below them. The product comes from the route, the chosen option and the
 * state of a purchase from the view model. The film, the loading layer and the modal for a closed
 * sale lie on top, each led by a flag of the view model. Without a connection an error view takes
 * the place of the page.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { useReachability } from '@/core/reachability';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { FadeHeaderScrollView } from '@/design-system/components/fadeHeader';
import { TabErrorOccurredView, withSuspenseFallback } from '@/design-system/components/failure';
import { PackFilm } from '@/design-system/components/fullScreen';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { NotAvailableModal } from '../NotAvailableModal';
import { SkuOptionList } from '../options';
import { getShopDetailItemSize } from '../sizes';
import { BonusChance } from './BonusChance';
import { ProductBanner } from './ProductBanner';
import { ProductDescription } from './ProductDescription';
import { ProductHeading } from './ProductHeading';
import { PromotionInvitation } from './PromotionInvitation';
import { PurchaseFooter } from './PurchaseFooter';
import { useShopDetailViewModel } from './useShopDetailViewModel';

/** A card pack, and its purchase. */
function PureShopDetail({ navigation, route }: MainScreenProps<'ShopDetail'>) {
  // When the route leaves it out, isShowCoachMarks is false. When set, it shows the hint at the
  // button and also makes the banner's picture smaller.
  const { product, onRefresh, isShowCoachMarks = false } = route.params;
  // Limits the column below the banner, so on a wide window its texts run no wider than the
  // picture.
  const { mainBackgroundWidth } = getShopDetailItemSize(useWindowDimensions().width);
  const isConnected = useReachability();
  // Called whether or not there is a connection, so the chosen option and a purchase under way
  // outlast the change to the error view and back.
  const detail = useShopDetailViewModel({ navigation, route });

  // The film, the loading layer and the modal stand outside the branch on the connection. A
  // connection lost in mid-film therefore does not unmount the film, whose end is what leads on to
  // the cards.
  return (
    <View style={SCREEN_STYLE.container}>
      {isConnected ? (
        <SafeAreaView edges={['bottom']} style={styles.page}>
          <FadeHeaderScrollView>
            <ProductBanner imageUrl={product.bannerImageUrl} isLow={isShowCoachMarks} />
            <View style={[styles.column, { maxWidth: mainBackgroundWidth }]}>
              <ProductHeading product={product} />
              {product.hasBonus && <BonusChance log={detail.log} />}
              <SkuOptionList
                data={product}
                selectedSku={detail.selectedSku}
                onPress={detail.setSelectedSku}
              />
              <View style={styles.line} />
              {detail.isPromoted && <PromotionInvitation log={detail.log} />}
              <ProductDescription details={product.details} />
            </View>
          </FadeHeaderScrollView>
          <PurchaseFooter
            quantity={detail.selectedSku?.unitQuantity}
            activeAt={product.activeAt}
            isShowCoachMarks={isShowCoachMarks}
            onPress={detail.onPurchasePress}
          />
        </SafeAreaView>
      ) : (
        <SafeAreaView style={styles.page}>
          <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
          <TabErrorOccurredView onRefresh={onRefresh} />
        </SafeAreaView>
      )}
      {detail.isFilmShown && (
        <PackFilm artist={product.artist} onEnd={() => void detail.onFilmEnd()} />
      )}
      {detail.isBusy && <TavioLoading isDelay={false} />}
      {detail.isSalesEnd && (
        <NotAvailableModal
          onView={() =>
            detail.log.event(ANALYTICS_EVENT_KEY.VIEW_SHOP_SALES_END, { from: 'detail' })
          }
          onButtonPress={detail.onSalesEndPress}
        />
      )}
    </View>
  );
}

/**
 * The fallback has to be put around the page from outside: a boundary drawn by the page itself
 * would not catch a hook that suspends in it.
 */
export default withSuspenseFallback(PureShopDetail);

const styles = StyleSheet.create({
  page: { flex: 1 },
  line: { height: 1, marginHorizontal: 16, backgroundColor: tavioColors.Mono800 },
  column: { width: '100%', gap: 24, paddingTop: 20, paddingBottom: 32 },
});
