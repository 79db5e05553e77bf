/*
 * Wraps the page dialog with the sign-out texts and a fixed order of buttons: cancel on the left,
 * confirm on the right.
 */
import { useTranslation } from 'react-i18next';
import { usePageDialog } from '@/design-system/overlays/dialog';

interface SignOutDialogCallbacks {
  onView: () => void;
  onPressConfirm: () => void;
  onPressCancel: () => void;
}

/** Nobody is signed out before they have confirmed it. */
export function useSignOutDialog() {
  const { t } = useTranslation();
  const { showDialog } = usePageDialog();
  return {
    // Passes the callbacks through untouched. It neither closes the dialog nor signs out itself,
    // so the caller's callbacks must do both.
    openSignOutDialog: ({ onView, onPressConfirm, onPressCancel }: SignOutDialogCallbacks) =>
      showDialog({
        title: t('MYPAGE_CONFIRM_LOGOUT'),
        onView,
        buttonVariant: 'double',
        leftButtonText: t('CANCEL'),
        onLeftButtonPress: onPressCancel,
        rightButtonText: t('MODAL_SIGNOUT_CTA'),
        onRightButtonPress: onPressConfirm,
      }),
  };
}
