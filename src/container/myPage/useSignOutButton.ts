/*
 * Returns a press handler that opens the confirmation dialog and logs each step: the press, the
 * view, and the cancel or the confirmation.
 */
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useAuth } from '@/data/session';
import { useDialogStore } from '@/design-system/overlays/dialog';
import { useSignOutDialog } from './useSignOutDialog';

/** Asks, and then signs the fan out. */
export function useSignOutButton() {
  const { logout } = useAuth();
  const { openSignOutDialog } = useSignOutDialog();
  const { onClose } = useDialogStore();

  return () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MYPAGE_LOGOUT);
    openSignOutDialog({
      onView: () => logEvent(ANALYTICS_EVENT_KEY.VIEW_LOGOUT),
      onPressCancel: () => {
        logEvent(ANALYTICS_EVENT_KEY.CLICK_LOGOUT_CANCEL);
        onClose();
      },
      // The only path that calls logout. The dialog is closed right after the call, without
      // waiting for a result.
      onPressConfirm: () => {
        logEvent(ANALYTICS_EVENT_KEY.CLICK_LOGOUT_CONFIRM);
        logout();
        onClose();
      },
    });
  };
}
