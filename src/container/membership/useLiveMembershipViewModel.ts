/*
 * Gathers what the membership page shows and does: the plans, the fan's choice, the purchase and
 * the events logged along the way. The server's plans tell which products to ask the store for,
 * and both answers are then mapped into the current plan and those on offer. Pressing a plan only
 * selects it. The main button then buys at once for someone without a plan, or opens the upgrade
 * sheet, whose confirmation buys. The purchase hook reports back through onSuccess and onFail.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logAppsFlyerEvent, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useCurrentArtistId } from '@/data';
import {
  useGetSubscriptionProducts,
  useStoreSubscriptions,
  useSubscriptionList,
} from '@/data/memberships';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useBottomSheet } from '@/design-system/overlays/sheet';
import { mapServerSkus, type MappedSku } from '@/domain/memberships';
import type { MainStackParamList } from '@/navigation/main/params';
import { ToastStatus, useToastStore } from '@/stores';
import { SubscriptionErrorType, subscriptionFailed } from './purchase/SubscriptionErrorType';
import { useMembershipError } from './purchase/useMembershipError';
import { useMembershipSubscription } from './purchase/useMembershipSubscription';

export function useLiveMembershipViewModel({
  from = 'etc',
  videoId,
}: MainStackParamList['LiveMembershipScreen'] = {}) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const ifStillHere = useIfStillHere();
  /** A link may choose another one while the fan pays. */
  const artist = useCurrentArtistId();

  const subscriptionList = useSubscriptionList();
  const { data: plans } = useGetSubscriptionProducts();
  const { iapSubscriptions, isReady, failure } = useStoreSubscriptions(plans.productV2Skus);
  const { myMappedSku, mappedSkus } = mapServerSkus({ subscriptionList, iapSubscriptions });
  const mySubscription =
    subscriptionList.type === 'ACTIVE' ? subscriptionList.mySubscription : undefined;

  // The plans may change under the fan, who then has to choose again.
  const [selectedId, setSelectedId] = useState<string>();
  // The state holds only the id, and the plan is looked up again on each render. An id that is no
  // longer on offer gives undefined, which makes the purchase button do nothing and hides the
  // upgrade sheet.
  const selected = mappedSkus.find(({ id }) => id === selectedId);
  const sheet = useBottomSheet();

  // Two words for the same condition: the click events say 'subscribe' where the view, failure and
  // completion events say 'first'. They can't be merged without changing what is logged.
  const clickType = myMappedSku ? 'upgrade' : 'subscribe';
  const type = myMappedSku ? 'upgrade' : 'first';

  const { handleMembershipError } = useMembershipError();
  // A failed purchase passes its own plan. A failure of the store's product query comes without
  // one, and the current choice, if any, is logged instead.
  const onFail = (error: unknown, plan = selected) => {
    AppLogger.error('No membership was sold', error);
    handleMembershipError(error, (eventName) =>
      logEvent(eventName, { artist, from, type, membership_type: plan?.sku.bundleCode }),
    );
  };
  const onSuccess = ({ sku, quantity }: MappedSku) => {
    const properties = {
      from,
      type,
      membership_type: sku.bundleCode,
      price: sku.nowPriceInKrw,
      quantity,
      video_id: from === 'video_viewer' ? videoId : undefined,
    };
    logEvent(ANALYTICS_EVENT_KEY.COMPLETE_LIVE_MEMBERSHIP_PURCHASE, { artist, ...properties });
    logAppsFlyerEvent('af_subscribe', properties);
    useToastStore.getState().showToast({
      type: ToastStatus.SUCCESS,
      message: t('MEMBERSHIP_SUBSCRIPTION_COMPLETE_TOAST_TEXT'),
    });
    // The purchase may end after the fan has moved on, and going back then would close a page that
    // they opened since.
    ifStillHere(() => navigation.goBack());
  };
  const { purchaseInProgress, handlePurchase } = useMembershipSubscription({ onSuccess, onFail });
  useNoBackWhile(purchaseInProgress);

  // As an effect event it reads the latest plans without being a dependency, so the view is logged
  // when isReady turns true and not again whenever the plans change. 'full' stands for a fan who
  // has a plan and is offered no other.
  const logView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_LIVE_MEMBERSHIP, {
      from,
      type: myMappedSku && mappedSkus.length === 0 ? 'full' : type,
      already_membership_type: myMappedSku?.sku.bundleCode,
    }),
  );
  useEffect(() => {
    if (isReady) logView();
  }, [isReady]);

  const onStoreFailure = useEffectEvent(onFail);
  // Only a new failure runs this; choosing another plan doesn't report the old one again.
  useEffect(() => {
    if (failure) onStoreFailure(failure);
  }, [failure]);

  return {
    isReady,
    myMappedSku,
    mySubscription,
    mappedSkus,
    selected,
    purchaseInProgress,
    onPlanPress: ({ id, sku }: MappedSku) => {
      if (purchaseInProgress) return;
      // A second press on the chosen plan clears the choice and isn't logged as a click.
      if (id === selectedId) return setSelectedId(undefined);
      setSelectedId(id);
      logEvent(ANALYTICS_EVENT_KEY.CLICK_LIVE_MEMBERSHIP_PASS, {
        membership_type: sku.bundleCode,
        type: clickType,
      });
    },
    onCTAPress: () => {
      if (!selected || purchaseInProgress) return;
      const membership_type = selected.sku.bundleCode;
      logEvent(ANALYTICS_EVENT_KEY.CLICK_LIVE_MEMBERSHIP_CTA, { membership_type, type: clickType });
      // A subscription paid for on another platform can't be changed from here, so the refusal is
      // shown at once and neither the sheet nor the purchase starts. This event carries the plan
      // of the press but no type.
      if (mySubscription && mySubscription.platform !== 'android') {
        handleMembershipError(
          subscriptionFailed(SubscriptionErrorType.MEMBERSHIP_CAN_NOT_CHANGE_PLAN),
          (eventName) => logEvent(eventName, { from, membership_type }),
        );
      } else if (myMappedSku) sheet.openBottomSheet();
      else void handlePurchase(selected);
    },
    isUpgradeSheetVisible: sheet.isBottomSheetVisible && selected !== undefined,
    closeUpgradeSheet: sheet.closeBottomSheet,
    // The choice is checked again because the plans may have changed while the sheet was open.
    onUpgradeConfirm: () => {
      sheet.closeBottomSheet();
      if (selected) void handlePurchase(selected);
    },
  };
}
