import { useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  useFirstPurchasePromotionBanner,
  useShowFirstPurchasePromotionDialog,
} from '@/container/promotion';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { SnackbarBanner } from '@/design-system/components/snackbarBanner';
import { IMAGE_CHANNEL_CONNECT } from '@/design-system/assets/images';

/**
 * A first card pack makes the membership cheaper. Whoever has yet to buy one is invited to the shop, and
 * whoever has just bought one is told of their offer.
 */
export function FirstPurchaseOffer() {
  useShowFirstPurchasePromotionDialog();
  const { isPromotionBannerVisible, onPromotionBannerPress, purchaseCount, isSubscribed } =
    useFirstPurchasePromotionBanner();
  const [isInvited, setIsInvited] = useState(isPromotionBannerVisible);
  if (!isInvited || purchaseCount || isSubscribed) return null;
  return (
    <SnackbarBanner
      message="LIVE_MEMBERSHIP_FIRST_PURCHASE_PROMOTION_BANNER"
      iconSource={IMAGE_CHANNEL_CONNECT}
      onPress={() => {
        logEvent(ANALYTICS_EVENT_KEY.CLICK_SUBCRIBE_MODAL, { type: 'first_discount' });
        onPromotionBannerPress();
      }}
      onClose={() => setIsInvited(false)}
      containerStyle={styles.banner}
    />
  );
}

const styles = StyleSheet.create({ banner: { marginHorizontal: 16 } });
