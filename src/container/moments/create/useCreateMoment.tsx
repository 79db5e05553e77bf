/*
 * Joins what the page shows about a moment's price with the work of buying one. A press leads to
 * `createLiveVossel`, at once or by way of the confirm dialog, and the outcome of `buyMoment`
 * decides whether the card or the points dialog follows. On mounting, and whenever
 * `isAlreadyCreated` changes, it also looks for a moment that was paid for and not seen. Both ways
 * show the moment inside `run`, so they share the loading layer, the hold on going back and the
 * handling of failures.
 */
import { useSuspenseQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { PointControllerGetPointSkusKind } from '@/constants/serverEnumerations';
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import {
  ASYNC_STORAGE_BOOLEAN,
  ASYNC_STORAGE_KEY,
  useGetAsyncStorageDataWithSuspense,
} from '@/core/storage';
import { useReadTogether } from '@/data';
import { usePointUIVisibility } from '@/data/points';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import { TavioLoading } from '@/design-system/overlays/loading';
import type { LogParams } from '@/navigation/main/params/common';
import type { LiveMomentArtist } from '@/navigation/main/params/live';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { LiveVosselConfirmDialog } from './LiveVosselConfirmDialog';
import { LiveVosselPointPurchaseDialog } from './LiveVosselPointPurchaseDialog';
import {
  momentPointsQuery,
  momentSaleQueries,
  useGetLiveMomentCount,
  useGetPointSkus,
} from './momentQueries';
import { useBuyMoment } from './useBuyMoment';
import { useLiveVosselConfirmDialog } from './useLiveVosselConfirmDialog';
import { usePointPurchaseDialog } from './usePointPurchaseDialog';
import { useShowMoment } from './useShowMoment';

const { live_moment: KIND } = PointControllerGetPointSkusKind;

export interface MomentToCreate {
  artistInfo: LiveMomentArtist;
  logParams: LogParams;
  /** As the fan has it now, for analytics. */
  decoration: { nickname: boolean; timestamp: boolean; color: string };
  /** The canvas has all its pictures. */
  isReady: boolean;
  /** Takes the picture: a PNG in Base64. */
  capture: () => Promise<string>;
}

/**
 * `price` is missing when there is nothing on sale, and `isDisabled` is then true. Having a moment
 * already does not set `isDisabled`; that is told apart, in `isAlreadyCreated`.
 */
export interface MomentCreation {
  pointAmount: number;
  isPointUIVisible: boolean;
  price?: number;
  isAlreadyCreated: boolean;
  isDisabled: boolean;
  onPressCreate: () => void;
  /** The dialogs and the loading layer. */
  overlays: ReactNode;
}

/** What a moment costs, and its way from the canvas to the fan's card. */
export function useCreateMoment({
  artistInfo,
  logParams,
  decoration,
  isReady,
  capture,
}: MomentToCreate): MomentCreation {
  const { liveSessionId, artistId } = artistInfo;
  // A suspending query stops the render where it stands, so queries after it would start only once
  // it has its data. This call therefore stands before the first of them.
  useReadTogether(...momentSaleQueries(artistInfo));
  const { data: pointAmount } = useSuspenseQuery(momentPointsQuery(artistId));
  const { pointSkus } = useGetPointSkus({ kind: KIND });
  const { liveMomentCount } = useGetLiveMomentCount(liveSessionId);
  const { data: doNotAsk } = useGetAsyncStorageDataWithSuspense(
    ASYNC_STORAGE_KEY.IsLiveVosselConfirmDialogDoNotShow,
  );
  const { isPointUIVisible } = usePointUIVisibility();
  // Only the first item counts. An empty list gives undefined, which disables the button and makes
  // `createLiveVossel` return before it buys.
  const price = pointSkus[0]?.nowPrice;
  const isAlreadyCreated = liveMomentCount > 0;

  const { t } = useTranslation();
  const showToast = useToastStore((state) => state.showToast);
  const ifStillHere = useIfStillHere();
  const untilHere = useUntilHere();
  const { buyMoment, findUnseenMoment } = useBuyMoment();
  const showMoment = useShowMoment();
  const charge = usePointPurchaseDialog(logParams);

  // Takes the work as an argument, so that a purchase and the showing of an unseen moment go
  // through the same `isCreating`. Failures end here: callers of `run` need no catch of their own.
  const [isCreating, run] = useOneAtATime(async (work: () => Promise<void>) => {
    try {
      await work();
    } catch (failure) {
      AppLogger.error('No moment was created', failure);
      // The work can fail while another page lies on top, so the toast waits for this one.
      await untilHere();
      showToast({ type: ToastStatus.INFO, message: t('SNACKBAR_FAIL') });
    }
  });
  useNoBackWhile(isCreating);

  const createLiveVossel = () =>
    run(async () => {
      // The dialog's right button also leads here, some time after the press that opened it, so
      // the conditions of the button are tested again. The test also narrows `price` to a number
      // for `buyMoment`.
      if (!isPointUIVisible || price === undefined) return;
      const purchase = await buyMoment({
        ...artistInfo,
        price,
        logParams: { ...logParams, ...decoration },
        // What lies under another page can't be drawn.
        capture: () => untilHere().then(capture),
      });
      // With a price of 300 and 200 points the answer is 'points missing', and the dialog opens
      // with nothing charged. 'made elsewhere' matches neither line, so the work then ends without
      // a page or a dialog.
      if (purchase.type === 'bought') await showMoment(purchase.moment);
      if (purchase.type === 'points missing') charge.showPointPurchaseDialog();
    });
  const question = useLiveVosselConfirmDialog({ createLiveVossel });

  // An effect event sees the latest props without being a dependency, so the effect below runs
  // again for the count alone. A purchase refreshes that count, so this may find the very moment
  // that `createLiveVossel` is showing; `sentMoments.take` lets one of the two open the result.
  const showUnseenMoment = useEffectEvent(async () => {
    // The search stays outside `run`: the loading layer appears only once there is something to
    // show. A failed search counts as nothing found and raises no toast, as the fan has asked for
    // nothing.
    const moment = await findUnseenMoment(liveSessionId).catch(() => undefined);
    if (moment) await run(() => showMoment(moment));
  });
  // Also when the count changes later: then the button can no longer lead to the moment.
  useEffect(() => void showUnseenMoment(), [isAlreadyCreated]);

  return {
    pointAmount,
    isPointUIVisible,
    price,
    isAlreadyCreated,
    isDisabled: !isReady || price === undefined || !isPointUIVisible,
    onPressCreate: () =>
      // A press acts a moment later, when the fan may have left.
      ifStillHere(() => {
        if (doNotAsk === ASYNC_STORAGE_BOOLEAN.TRUE) void createLiveVossel();
        else question.showConfirmDialog();
        // Counts the press and not a purchase: it is logged even when the press has merely opened
        // the dialog.
        const properties = { ...logParams, ...decoration } as EventProperties;
        logEvent(ANALYTICS_EVENT_KEY.CLICK_LIVE_VOSSEL_MAKE_CTA, properties);
      }),
    overlays: (
      <>
        {question.isConfirmDialogVisible && (
          <LiveVosselConfirmDialog
            isDoNotShowChecked={question.isConfirmDialogDoNotShowChecked}
            onDoNotShowClick={question.onPressDoNotShowClick}
            onLeftButtonPress={question.onPressLeftButton}
            onRightButtonPress={question.onPressRightButton}
          />
        )}
        {charge.isPointPurchaseDialogVisible && (
          <LiveVosselPointPurchaseDialog
            onView={charge.onPointPurchaseDialogView}
            onPurchaseButtonPress={() => void charge.onPointPurchaseButtonPress()}
            onCancelButtonPress={charge.onPointPurchaseCancelButtonPress}
          />
        )}
        {isCreating && <TavioLoading isDelay={false} />}
      </>
    ),
  };
}
