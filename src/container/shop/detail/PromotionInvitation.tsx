/*
 * Pairs the banner for a first subscription with the bottom sheet it opens. A press on the banner
 * is logged before the sheet opens. The sheet's close and its press get the same callback, so both
 * just hide it and leave the fan on the page.
 */
import {
  FirstSubscriptionPromotionBanner,
  FirstSubscriptionPromotionBottomSheet,
} from '@/container/promotion';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { useBottomSheet } from '@/design-system/overlays/sheet';
import type { ProductLog } from './productLog';

/** Tells what a first purchase brings besides its cards. */
export function PromotionInvitation({ log }: { log: ProductLog }) {
  const { isBottomSheetVisible, openBottomSheet, closeBottomSheet } = useBottomSheet();
  const open = () => {
    log.event(ANALYTICS_EVENT_KEY.CLICK_FIRST_SUB_INFO);
    openBottomSheet();
  };
  return (
    <>
      <FirstSubscriptionPromotionBanner onPress={open} containerStyle={{ marginHorizontal: 16 }} />
      <FirstSubscriptionPromotionBottomSheet
        isVisible={isBottomSheetVisible}
        close={closeBottomSheet}
        onPress={closeBottomSheet}
      />
    </>
  );
}
