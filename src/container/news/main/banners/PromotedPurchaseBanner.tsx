/*
 * Chooses between the promoted offer and the plain one once the promotion hook has answered.
 * Without a visible promotion it falls back to FirstPurchaseBanner, so an offer is drawn either
 * way; MainBanners loads it lazily through the default export.
 */
import { useFirstPurchasePromotionBanner } from '@/container/promotion';
import { assets } from '@/design-system/assets';
import { Banner } from './Banner';
import { FirstPurchaseBanner } from './FirstPurchaseBanner';

/** Says so when the first purchase brings a membership at a discount. */
export default function PromotedPurchaseBanner({ artistId }: { artistId: string }) {
  const { isPromotionBannerVisible, onPromotionBannerPress } = useFirstPurchasePromotionBanner();
  if (!isPromotionBannerVisible) return <FirstPurchaseBanner artistId={artistId} />;
  return (
    <Banner
      picture={assets.IMAGE_CHANNEL_CONNECT}
      title="MAIN_BANNER_FIRST_PURCHASE_PACKAGE_PROMOTION_TITLE"
      description="MAIN_BANNER_FIRST_PURCHASE_PACKAGE_PROMOTION_CAPTION"
      onPress={onPromotionBannerPress}
    />
  );
}
