import {
  useArtistSubscriptionHistoryStatus,
  useGetSubscriptionFirstPurchasePromotionStatus,
} from '@/data/memberships';

/** Whether a first purchase would bring the fan an offer for a membership. */
export function useFirstPurchasePromotionBanner() {
  const {
    isSubscribed,
    purchaseCount = -1,
    promotionEndDate,
  } = useGetSubscriptionFirstPurchasePromotionStatus();
  const { isEmptySubscriptionHistory } = useArtistSubscriptionHistoryStatus({
    disabled: isSubscribed || (purchaseCount > 0 && !promotionEndDate),
  });
  return {
    isSubscribed,
    isEmptySubscriptionHistory,
    isPromotionBannerVisible: isEmptySubscriptionHistory && purchaseCount === 0 && !isSubscribed,
  };
}
