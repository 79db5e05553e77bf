/*
 * Runs the promotion page: it reads the running offer, sells its plan, connects the buyer to the
 * member's channel and opens the Room tab. A press saves the offer and starts the purchase, and
 * the subscription hook answers through onSuccess or onFail. Until then the page draws the saved
 * offer, even if the running one ends. Effects turn away a fan without an offer, log the view and
 * pass a failure of the store to onFail.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useMembershipError, useMembershipSubscription } from '@/container/membership';
import { ANALYTICS_EVENT_KEY, logAppsFlyerEvent, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { shouldRetry } from '@/data';
import { usePostConnectChannel } from '@/data/channels';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import type { MappedSku } from '@/domain/memberships';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { ArtistStore, ToastStatus, useToastStore } from '@/stores';
import { FIRST_PURCHASE_PACKAGE, useRunningOffer } from './useRunningOffer';

export function useLiveMembershipPromotionViewModel({
  navigation,
  route,
}: MainScreenProps<'LiveMembershipPromotionScreen'>) {
  // A route without a type counts as this promotion, so only a link that names another type is
  // refused below.
  const { from, type = FIRST_PURCHASE_PACKAGE } = route.params ?? {};
  const { t } = useTranslation();
  const ifStillHere = useIfStillHere();
  const isInFront = useIsInFront();
  const { mutateAsync: connectChannel } = usePostConnectChannel({ retry: shouldRetry });
  const { handleMembershipError } = useMembershipError();

  const current = useRunningOffer();
  // The offer ends with the purchase, or while the fan pays. They get what they have pressed for.
  const [taken, setTaken] = useState(current.offer);

  const openRoom = () => navigation.popTo('BottomTabNavigator', { screen: 'Room' });
  const properties = { from, type: 'first', kind: 'first_discount' };

  /** Of the member whose card the fan had bought when they pressed. */
  const joinChannel = async () => {
    const { artistId, member } = current.offer;
    // Answers false instead of throwing, because the membership is already paid for: a failed
    // connection changes the toast but must not keep onSuccess from leaving the page.
    try {
      await connectChannel({ artistId, channelIds: member ? [member.id] : [] });
      return true;
    } catch (failure) {
      AppLogger.error('The new member has not joined the channel', failure);
      return false;
    }
  };

  const onSuccess = async ({ sku, quantity }: MappedSku) => {
    const purchase = {
      ...properties,
      membership_type: sku.bundleCode,
      price: sku.nowPriceInKrw,
      quantity,
    };
    const artist = current.offer.artistId;
    logEvent(ANALYTICS_EVENT_KEY.COMPLETE_LIVE_MEMBERSHIP_PURCHASE, { artist, ...purchase });
    logAppsFlyerEvent('af_subscribe', purchase);
    const toast = (await joinChannel())
      ? { type: ToastStatus.SUCCESS, message: t('MEMBERSHIP_SUBSCRIPTION_COMPLETE_TOAST_TEXT') }
      : { type: ToastStatus.INFO, message: t('CHANNEL_CONNECT_ERROR_TOAST_TEXT') };
    useToastStore.getState().showToast(toast);
    ifStillHere(() => {
      // A link may have chosen another artist while the fan paid.
      ArtistStore.getState().setSelectedArtistName(current.offer.artistId);
      openRoom();
    });
  };

  const onFail = (failure: unknown) => {
    AppLogger.error('No membership was sold', failure);
    const membership_type = current.offer.plan?.sku.bundleCode;
    handleMembershipError(failure, (eventName) =>
      logEvent(eventName, { ...properties, membership_type }),
    );
  };

  const { purchaseInProgress, handlePurchase } = useMembershipSubscription({ onSuccess, onFail });
  useNoBackWhile(purchaseInProgress);

  // The purchase comes first because it can end the offer: once the history is no longer empty,
  // isRunning turns false, and the fan would be sent away before onSuccess is done.
  const isOffered = purchaseInProgress || (current.isRunning && type === FIRST_PURCHASE_PACKAGE);
  const isShown = current.isReady && isOffered;

  const turnAway = useEffectEvent(openRoom);
  useEffect(() => {
    // Waits for a running fetch, as the status at hand may not yet know of a new offer, and for
    // the page to be in front, as popTo would also take away a page that lies above.
    if (!isOffered && !current.isFetching && isInFront) turnAway();
  }, [isOffered, current.isFetching, isInFront]);

  const logView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_LIVE_MEMBERSHIP, properties),
  );
  useEffect(() => {
    // Depends on isShown alone, so a view is logged when the page appears and again only if it was
    // hidden in between.
    if (isShown) logView();
  }, [isShown]);

  // onFail is a new function on each render. The effect event keeps it out of the dependencies, so
  // a failure is handled once and not after every render.
  const onStoreFailure = useEffectEvent(onFail);
  useEffect(() => {
    if (current.failure) onStoreFailure(current.failure);
  }, [current.failure]);

  return {
    ...(purchaseInProgress ? taken : current.offer),
    isShown,
    /** Another page may have opened meanwhile, which is free. */
    isBusy: purchaseInProgress && isInFront,
    onCTAPress: () => {
      // Ignores a press without a plan and a second press while the first purchase still runs.
      if (!current.offer.plan || purchaseInProgress) return;
      // Saved before the purchase starts, because the page switches to the saved offer as soon as
      // purchaseInProgress is true.
      setTaken(current.offer);
      void handlePurchase(current.offer.plan);
    },
  };
}
