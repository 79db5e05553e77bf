/*
 * Keeps whether the dialog is open, and logs its being seen and its purchase button; cancelling
 * just closes it.
 */
import { useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import { useWebShop } from '@/design-system/hooks/useWebShop';
import type { LogParams } from '@/navigation/main/params/common';

/** Leads a fan with too few points to where more are sold. */
export function usePointPurchaseDialog(logParams: LogParams) {
  const [isPointPurchaseDialogVisible, setIsVisible] = useState(false);
  const openWebShop = useWebShop();
  // `kind` comes last, so it wins over a `kind` that `logParams` may hold.
  const log = (event: string) => logEvent(event, { ...logParams, kind: 'live' } as EventProperties);

  return {
    isPointPurchaseDialogVisible,
    showPointPurchaseDialog: () => setIsVisible(true),
    onPointPurchaseDialogView: () => log(ANALYTICS_EVENT_KEY.VIEW_POINT_CHARGE_MODAL),
    onPointPurchaseButtonPress: async () => {
      // Closes before the shop opens, so the dialog is not waiting when the fan returns.
      setIsVisible(false);
      log(ANALYTICS_EVENT_KEY.CLICK_POINT_CHARGE_MODAL_CTA);
      await openWebShop();
    },
    onPointPurchaseCancelButtonPress: () => setIsVisible(false),
  };
}
