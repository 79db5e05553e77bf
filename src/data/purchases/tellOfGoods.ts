import i18next from 'i18next';
import type { Vossel } from '@/domain/cards';
import { ToastStatus, useToastStore } from '@/stores';

const textFor = (vosselAmount: number): string => {
  if (vosselAmount === 0) return i18next.t('MEMBERSHIP_SUBSCRIPTION_COMPLETE_TOAST_TEXT');
  const title = i18next.t('MODAL_RESULTVOSSEL_TITLE');
  const amount = i18next.t('MODAL_RESULTVOSSEL_DESC_AMOUNT_VOSSEL', { vosselAmount });
  return `${title}\n${amount}`.trim();
};

/** For goods that no page shows. Without news of them, whoever waits might pay again. */
export function tellOfGoods({ length }: Vossel[]): void {
  useToastStore.getState().showToast({ type: ToastStatus.SUCCESS, message: textFor(length) });
}
