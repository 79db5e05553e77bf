/*
 * Opens a dialog about the first-purchase offer when the component that calls the hook mounts. The
 * promotion status and the subscription history are read during render, an effect event checks
 * them, and the dialog's main button leads to the promotion screen. The hook returns nothing, so a
 * caller has no say in whether the dialog opens.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import {
  useArtistSubscriptionHistoryStatus,
  useGetSubscriptionFirstPurchasePromotionStatus,
} from '@/data/memberships';
import { RichText } from '@/design-system/components/richText';
import { usePageDialog } from '@/design-system/overlays/dialog';
import type { MainStackParamList } from '@/navigation/main/params';
import { LiveMembershipFirstPurcahsePackagePromotionDialogContent } from './LiveMembershipFirstPurcahsePackagePromotionDialogContent';

/** Reminds the fan of their offer each time the page is opened, for as long as the server tells of it. */
export function useShowFirstPurchasePromotionDialog() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const { showDialog, onClose } = usePageDialog();
  const { isSubscribed, promotionEndDate, purchasedCollectionMember } =
    useGetSubscriptionFirstPurchasePromotionStatus();
  // A subscriber's history doesn't matter here, because remind stops at isSubscribed before it
  // looks at the history.
  const { isEmptySubscriptionHistory } = useArtistSubscriptionHistoryStatus({
    disabled: isSubscribed,
  });

  // As an effect event it can read the rendered values without being a dependency of the effect
  // below.
  const remind = useEffectEvent(() => {
    if (isSubscribed || !promotionEndDate || !isEmptySubscriptionHistory) return;
    showDialog({
      title: (
        <RichText
          i18nKey="LIVE_MEMBERSHIP_FIRST_PURCHASE_PROMOTION_DIALOG_TITLE"
          values={{ member: purchasedCollectionMember?.name ?? '' }}
        />
      ),
      description: t('LIVE_MEMBERSHIP_FIRST_PURCHASE_PROMOTION_DIALOG_DESC'),
      children: (
        <LiveMembershipFirstPurcahsePackagePromotionDialogContent
          promotionEndDate={new Date(promotionEndDate)}
        />
      ),
      buttonVariant: 'double',
      buttonDirection: 'column',
      leftButtonText: t('LIVE_MEMBERSHIP_FIRST_PURCHASE_PROMOTION_DIALOG_CTA'),
      leftButtonType: 'Primary',
      // The value of from travels with the route and ends up in the promotion screen's analytics.
      onLeftButtonPress: () => {
        navigation.navigate('LiveMembershipPromotionScreen', { from: 'first_discount' });
        onClose();
      },
      rightButtonText: t('CLOSE'),
      rightButtonType: 'Secondary',
      onRightButtonPress: onClose,
      onView: () => logEvent(ANALYTICS_EVENT_KEY.VIEW_SUBCRIBE_POPUP, { type: 'first_discount' }),
    });
  });
  // With no dependencies this runs on mount only, so a later change of the status or the history
  // neither opens the dialog nor opens it twice.
  useEffect(() => remind(), []);
}
