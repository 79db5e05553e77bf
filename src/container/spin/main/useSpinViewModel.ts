/*
 * Joins the page's reads, the round of the chosen card and the offer of payment into the one
 * object that the view renders from. The chosen card comes in through the route's params; its
 * season is looked up by title, and together with the means to pay it decides whether a spin can
 * start. Around this, effects refresh points, log views, guard against leaving while busy and mark
 * the announcement as seen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import {
  ASYNC_STORAGE_BOOLEAN,
  ASYNC_STORAGE_KEY,
  useGetAsyncStorageData,
  useSetAsyncStorageData,
} from '@/core/storage';
import { invalidateArtistQueries, QUERY_KEYS } from '@/data';
import { refreshCardSummaries } from '@/data/cards';
import { useBottomSheet } from '@/design-system/overlays/sheet';
import { cardProperties } from '@/domain/cards';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { shell } from '@/platform/shell';
import { SpinBottomsheetContentType } from './rules/SpinBottomsheetContent';
import { spinOffer, titleOf } from './spinOffer';
import { useGestureBackHandler } from './useGestureBackHandler';
import { useNoLeavingWhile } from './useNoLeavingWhile';
import { useOpenRecoveredRound } from './useOpenRecoveredRound';
import { useSpinReads } from './useSpinReads';
import { useSpinRound } from './useSpinRound';

/** They may have been bought or spent elsewhere. */
const refreshPoints = () =>
  void invalidateArtistQueries({ queryKeys: QUERY_KEYS.point.get, refetchType: 'all' });

/** The Main tab has nothing more to announce once the fan has been here. */
function useEndAnnouncement(artistId: string): void {
  // The artist's id is part of the key, so each artist's announcement ends on its own.
  const key = `${ASYNC_STORAGE_KEY.IsSpinMainBannerDoNotShow}_${artistId}`;
  const { data, isSuccess } = useGetAsyncStorageData(key);
  const { mutate: store } = useSetAsyncStorageData(key);
  // Waits for the stored value before judging, so nothing is written while it is still unknown or
  // when it is already set.
  const isNew = isSuccess && data !== ASYNC_STORAGE_BOOLEAN.TRUE;
  useEffect(() => {
    if (isNew) store(ASYNC_STORAGE_BOOLEAN.TRUE);
  }, [isNew, store]);
}

export function useSpinViewModel({ navigation, route }: MainScreenProps<'SpinScreen'>) {
  const reads = useSpinReads();
  const { spinStatus, spinPointCost, userPoints, isPointUIVisible, isFirstLoading } = reads;
  const selectedSpinVossel = route.params?.selectedVossel;
  // Undefined without a card as well as for a card whose season isn't in the list; both end up
  // disabling the spin.
  const selectedSpinVosselSeason = reads.seasons.find(
    ({ title }) => title === selectedSpinVossel?.season,
  );
  const round = useSpinRound(selectedSpinVossel);
  useOpenRecoveredRound(reads.refetchSpinStatus);

  // With 0 tickets, 50 points, a price of 100 and points visible, the fan is too poor, has no
  // payment and is offered the web shop. With 2 tickets the payment is 'free' whatever the points.
  const { isTooPoor, payment, isWebShopOffered } = spinOffer({
    tickets: spinStatus?.availableTicketsCount,
    points: userPoints,
    price: spinPointCost,
    isPointUIVisible,
  });

  const [bottomSheetContent, setBottomSheetContent] = useState<SpinBottomsheetContentType>(
    SpinBottomsheetContentType.SPIN_TICKET,
  );
  const { isBottomSheetVisible, openBottomSheet, closeBottomSheet } = useBottomSheet();
  // One sheet serves both contents, so what it shows is set before it opens.
  const openSheet = (content: SpinBottomsheetContentType) => {
    setBottomSheetContent(content);
    openBottomSheet();
  };

  // Covers the first load as well as a running preparation. The back key, the swipe and the button
  // in onBackClick all obey it.
  const isBusy = isFirstLoading || round.isLoading;
  useNoLeavingWhile(isBusy);
  useGestureBackHandler(refreshCardSummaries);
  // refreshPoints is defined outside the hook because useFocusEffect runs again whenever its
  // callback changes; an inline function would refresh on every render.
  useFocusEffect(refreshPoints);
  // Coming back from the background doesn't change the screen's focus, so the app's state is
  // listened to as well.
  useEffect(() => shell.onAppState((state) => state === 'active' && refreshPoints()), []);
  useEndAnnouncement(reads.artistId);

  // An effect event, so that a changed ticket count doesn't log a second view. The event goes out
  // when the first loading ends, with the count of that moment.
  const logView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_SPIN_MAIN, {
      available_tickets: spinStatus?.availableTicketsCount,
    }),
  );
  useEffect(() => {
    if (!isFirstLoading) logView();
  }, [isFirstLoading]);
  // Logs again for another card, and stays silent when the card is put back.
  useEffect(() => {
    if (!selectedSpinVossel) return;
    const card = cardProperties(selectedSpinVossel);
    logEvent(ANALYTICS_EVENT_KEY.VIEW_SPIN_SELECT_VOSSEL_CONFIRM, card);
  }, [selectedSpinVossel]);

  // A spin needs both a payment and a spinable season. No separate check for a card is needed,
  // since without one there is no season.
  return {
    ...reads,
    ...round,
    selectedSpinVossel,
    selectedSpinVosselSeason,
    title: titleOf(isTooPoor, {
      hasCard: Boolean(selectedSpinVossel),
      season: selectedSpinVosselSeason,
    }),
    payment,
    isTooPoor,
    isWebShopOffered,
    isSpinDisabled: !payment || !selectedSpinVosselSeason?.spinable,

    bottomSheetContent,
    isBottomSheetVisible,
    closeBottomSheet,
    onInfoIconClick: () => openSheet(SpinBottomsheetContentType.SPIN_TICKET),
    onRateTextButtonClick: () => openSheet(SpinBottomsheetContentType.SPIN_RATE),

    onBackClick: () => {
      if (!isBusy) navigation.goBack();
    },
    onSelectVosselButtonClick: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SPIN_SELECT);
      navigation.navigate('SpinCollectionSelectScreen');
    },
    onResetButtonClick: () => navigation.setParams({ selectedVossel: undefined }),
    // Logged before the round begins, with the payment as it stood at the press. begin itself asks
    // only for a card and the user's data; payment and season are weighed in isSpinDisabled.
    onCTAClick: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_SPIN_SELECT_VOSSEL_CONFIRM_CTA, {
        ...(selectedSpinVossel && cardProperties(selectedSpinVossel)),
        type: payment,
      });
      round.begin();
    },
  };
}

/**
 * Derived from the hook, so a field added to its result reaches the views without a second
 * declaration.
 */
export type SpinViewModel = ReturnType<typeof useSpinViewModel>;
