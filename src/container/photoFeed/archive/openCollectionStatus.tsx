/*
 * Opens the shared bottom sheet with the archive's counts, and logs the press, the view and the
 * closing. Style props and content are set before the sheet is made visible, so it does not open
 * with what an earlier use left in it.
 */
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { MimoraArchiveStatus } from '@/domain/photoFeed';
import { SharedUIStore } from '@/stores';
import { CollectionStatusBottomSheet } from './CollectionStatusBottomSheet';

const logClose = () => logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_ARCHIVE_COUNTS_BOTTOMSHEET_CLOSE);

/** Shows the archive's numbers in full. */
export function openCollectionStatus(status: MimoraArchiveStatus): void {
  // Read once, without subscribing: this is a plain function run from a press, where a hook could
  // not be called.
  const sheet = SharedUIStore.getState();
  const close = () => {
    sheet.setBottomSheetState(false);
    logClose();
  };
  logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_ARCHIVE_COUNTS);
  logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_ARCHIVE_COUNTS_BOTTOMSHEET);
  sheet.setBottomSheetStyleProps({ onBottomSheetClose: logClose });
  sheet.setBottomSheetContent(<CollectionStatusBottomSheet data={status} onPress={close} />);
  sheet.setBottomSheetState(true);
}
