/*
 * Turns a failed purchase into one logged event and at most one message. The codes of
 * SubscriptionErrorType open a dialog, other billing codes show a toast, and the rest is only
 * logged. This hook chooses the event's name, while the caller's function adds the properties and
 * sends it.
 */
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { PurchaseFailure } from '@/data/purchases';
import { usePageDialog } from '@/design-system/overlays/dialog';
import { BillingError } from '@/platform/billing/BillingError';
import { ToastStatus, useToastStore } from '@/stores';
import { SubscriptionErrorType } from './SubscriptionErrorType';

/**
 * Keyed by the code of a BillingError. The value type admits undefined, so the compiler makes a
 * lookup handle codes that aren't listed.
 */
const toasts: Readonly<Record<string, string | undefined>> = {
  E_USER_CANCELLED: 'MEMBERSHIP_E_USER_CANCELLED_TOAST_TEXT',
  E_NETWORK_ERROR: 'MEMBERSHIP_E_NETWORK_ERROR_TOAST_TEXT',
  E_ALREADY_OWNED: 'MEMBERSHIP_E_ALREADY_OWNED_TOAST_TEXT',
  E_DEFERRED_PAYMENT: 'MEMBERSHIP_E_DEFERRED_PAYMENT_ERROR_TOAST_TEXT',
  E_RECEIPT_FAILED: 'MEMBERSHIP_E_FAILED_ERROR_TOAST_TEXT',
  E_RECEIPT_FINISHED_FAILED: 'MEMBERSHIP_E_FAILED_ERROR_TOAST_TEXT',
  E_NOT_ENDED: 'MEMBERSHIP_E_FAILED_ERROR_TOAST_TEXT',
  E_INTERRUPTED: 'MEMBERSHIP_E_FAILED_ERROR_TOAST_TEXT',
};
/**
 * For codes without an entry above, such as E_ITEM_UNAVAILABLE, which a plan without an offer
 * token raises.
 */
const OTHER_TOAST = 'MEMBERSHIP_TEMPORARY_ERROR_TOAST_TEXT';

/** Tells the user why no plan was sold. The caller's logger adds to the event what it knows. */
export function useMembershipError() {
  const { t } = useTranslation();
  const { showDialog, onClose } = usePageDialog();

  const handleMembershipError = (failure: unknown, logFailure: (eventName: string) => void) => {
    // A failure of any other class has no code; it is logged as a failed purchase and shows no
    // toast.
    const code = failure instanceof BillingError ? failure.code : undefined;
    // The code is also the start of the description's translation key, so a new type in
    // SubscriptionErrorType needs a text named after it with _DIALOG_DESCRIPTION. The title is the
    // same for all of them.
    if (code && code in SubscriptionErrorType) {
      logFailure(ANALYTICS_EVENT_KEY.VIEW_LIVE_MEMBERSHIP_NOT_ABLE_CHANGE);
      showDialog({
        title: t('MEMBERSHIP_CAN_NOT_CHANGE_PLAN_DIALOG_TITLE'),
        description: t(`${code}_DIALOG_DESCRIPTION`),
        buttonVariant: 'single',
        onPress: onClose,
      });
      // Keeps a refusal from being logged a second time as a failed purchase and from adding a
      // toast to the dialog.
      return;
    }
    logFailure(ANALYTICS_EVENT_KEY.FAIL_LIVE_MEMBERSHIP_PURCHASE);
    // What isn't the store's failure shows in place of the page, and a running purchase goes on.
    if (!code || code === PurchaseFailure.BUSY) return;
    const message = t(toasts[code] ?? OTHER_TOAST);
    useToastStore.getState().showToast({ type: ToastStatus.INFO, message });
  };
  return { handleMembershipError };
}
