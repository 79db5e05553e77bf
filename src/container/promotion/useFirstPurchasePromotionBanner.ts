/*
 * Decides whether the first-purchase banner is visible and opens the shop on a press. Visibility
 * needs no purchases, no subscription and an empty subscription history together.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import {
  useArtistSubscriptionHistoryStatus,
  useGetSubscriptionFirstPurchasePromotionStatus,
} from '@/data/memberships';
import type { MainStackParamList } from '@/navigation/main/params';

/** Whether a first purchase would bring the fan a membership at a discount. */
export function useFirstPurchasePromotionBanner() {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { isSubscribed, purchaseCount, promotionEndDate } =
    useGetSubscriptionFirstPurchasePromotionStatus();
  // Two purchases and no end date give true, and the history is no longer needed; a count of 0
  // gives false.
  const hadItsTime = Boolean(purchaseCount) && !promotionEndDate;
  const { isEmptySubscriptionHistory } = useArtistSubscriptionHistoryStatus({
    disabled: isSubscribed || hadItsTime,
  });

  // The strict comparison with 0 also hides the banner while the count is unknown.
  return {
    isPromotionBannerVisible: isEmptySubscriptionHistory && purchaseCount === 0 && !isSubscribed,
    onPromotionBannerPress: () => navigation.navigate('Shop'),
    isEmptySubscriptionHistory,
    isSubscribed,
    purchaseCount,
  };
}
