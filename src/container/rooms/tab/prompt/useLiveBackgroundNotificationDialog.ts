/*
 * Opens the dialog that asks for notifications and handles its answers. Confirming checks the
 * permission first: one callback simply closes the dialog, the other visits the settings and
 * leaves the dialog open until that visit reports back.
 */
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { checkNotificationPermission, visitNotificationSettings } from '@/core/push';
import { ASYNC_STORAGE_BOOLEAN, ASYNC_STORAGE_KEY, useSetAsyncStorageData } from '@/core/storage';
import { usePageDialog } from '@/design-system/overlays/dialog';

/** Leads to the system's settings. Whatever the fan answers, it isn't shown again. */
export function useLiveBackgroundNotificationDialog() {
  const { t } = useTranslation();
  const { showDialog, onClose } = usePageDialog();
  const { mutate: storeSeen } = useSetAsyncStorageData(
    ASYNC_STORAGE_KEY.IsLiveBackgroundNotificationDialogSeen,
  );
  // Ends the wait that a visit to the settings began. It starts as a function that does nothing,
  // so it can be called before any visit.
  const stopWaiting = useRef(() => {});
  // The ref is read at unmount, not at mount, so the latest wait is the one that ends.
  useEffect(() => () => stopWaiting.current(), []);

  const visitSettings = () => {
    // The ref remembers one wait only, so an earlier one has to end before a second press replaces
    // it.
    stopWaiting.current();
    stopWaiting.current = visitNotificationSettings(() => {
      void checkNotificationPermission();
      onClose();
    });
  };

  const showLiveBackgroundNotificationDialog = () => {
    // Stored on opening and not on an answer, so leaving the app with the dialog still open counts
    // as seen too.
    storeSeen(ASYNC_STORAGE_BOOLEAN.TRUE);
    showDialog({
      title: t('LIVE_BACKGROUND_NOTIFICATION_DIALOG_TITLE'),
      description: t('LIVE_BACKGROUND_NOTIFICATION_DIALOG_DESC'),
      buttonVariant: 'double',
      leftButtonText: t('LIVE_BACKGROUND_NOTIFICATION_DIALOG_CANCEL'),
      rightButtonText: t('LIVE_BACKGROUND_NOTIFICATION_DIALOG_CONFIRM'),
      onLeftButtonPress: onClose,
      onRightButtonPress: () => void checkNotificationPermission(onClose, visitSettings),
    });
  };
  return { showLiveBackgroundNotificationDialog };
}
