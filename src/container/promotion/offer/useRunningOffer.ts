import { useCurrentArtistId, useReadTogether } from '@/data';
import {
  FIRST_PURCHASE,
  promotionPlansQuery,
  promotionStatusQuery,
  subscriptionHistoryQuery,
  useArtistSubscriptionHistoryStatus,
  useGetSubscriptionFirstPurchasePromotionStatus,
  useGetSubscriptionProduct,
  useStoreSubscriptions,
} from '@/data/memberships';
import { mapServerSkus, toSubscriptionList } from '@/domain/memberships';

/** Part of the id of the store's offer, and the promotion's name in links. */
export const FIRST_PURCHASE_PACKAGE = 'first-purchase-package';

/** The selected artist's offer to the fan, and the plan that it makes cheaper, once the store has told. */
export function useRunningOffer() {
  const artistId = useCurrentArtistId();
  useReadTogether(
    promotionStatusQuery(artistId),
    promotionPlansQuery(artistId, FIRST_PURCHASE),
    subscriptionHistoryQuery(artistId),
  );
  const { promotionEndDate, purchasedCollectionMember, isFetching } =
    useGetSubscriptionFirstPurchasePromotionStatus();
  const { subscriptionProduct } = useGetSubscriptionProduct({ promotion: FIRST_PURCHASE });
  const { isEmptySubscriptionHistory } = useArtistSubscriptionHistoryStatus();

  const plans = subscriptionProduct.productV2Skus;
  const { iapSubscriptions, isReady, failure } = useStoreSubscriptions(plans);
  const { mappedSkus } = mapServerSkus({
    subscriptionList: toSubscriptionList(plans),
    iapSubscriptions,
    androidPromotionOfferKey: FIRST_PURCHASE_PACKAGE,
  });
  return {
    isRunning: Boolean(promotionEndDate) && isEmptySubscriptionHistory,
    /** The server may know of an offer that a purchase has brought a moment ago. */
    isFetching,
    offer: {
      artistId,
      endTime: promotionEndDate ? new Date(promotionEndDate) : undefined,
      member: purchasedCollectionMember,
      plan: mappedSkus.find(({ offerId }) => offerId?.includes(FIRST_PURCHASE_PACKAGE)),
    },
    isReady,
    failure,
  };
}
