import { useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { usePostWebLoginToken, webShopLoginAddress } from '@/data';
import type { LogParams } from '@/navigation/main/params/common';
import { links } from '@/platform/links';

/** Leads a fan with too few points to where more are sold. */
export function usePointPurchaseDialog(logParams: LogParams) {
  const [isPointPurchaseDialogVisible, setIsVisible] = useState(false);
  const { issueUserWebLoginToken } = usePostWebLoginToken();
  const log = (event: string) => logEvent(event, { ...logParams, kind: 'live' } as EventProperties);

  return {
    isPointPurchaseDialogVisible,
    showPointPurchaseDialog: () => setIsVisible(true),
    onPointPurchaseDialogView: () => log(ANALYTICS_EVENT_KEY.VIEW_POINT_CHARGE_MODAL),
    onPointPurchaseButtonPress: async () => {
      setIsVisible(false);
      log(ANALYTICS_EVENT_KEY.CLICK_POINT_CHARGE_MODAL_CTA);
      try {
        await links.open(webShopLoginAddress(await issueUserWebLoginToken()));
      } catch {
        // The error may hold the address, and with it the token.
        AppLogger.error('The web shop did not open');
      }
    },
    onPointPurchaseCancelButtonPress: () => setIsVisible(false),
  };
}
