import { useTranslation } from 'react-i18next';
import { AppLogger } from '@/core/logger';
import type { Vossel } from '@/domain/cards';
import type { ShopProductSku } from '@/domain/shop';
import { BillingError } from '@/platform/billing/BillingError';
import { ToastStatus, useToastStore } from '@/stores';
import { purchaseDesk, PurchaseFailure } from '../purchases';

/** The cards that were bought, and what the store took for them. */
export interface PackPurchase {
  cards: Vossel[];
  /** Such as "KRW". */
  currency: string;
  price: number;
}

const messages: Readonly<Record<string, string | undefined>> = {
  [PurchaseFailure.NETWORK]: 'NETWORK_CONNECTION_ERROR_TOAST_TEXT',
  [PurchaseFailure.REFUNDED]: 'SHOP_REFUND_SUCCESS',
  E_DEFERRED_PAYMENT: 'MEMBERSHIP_E_DEFERRED_PAYMENT_ERROR_TOAST_TEXT',
};
const OTHER_MESSAGE = 'MEMBERSHIP_E_FAILED_ERROR_TOAST_TEXT';

const REFUND_TAKES_DAYS: readonly string[] = [
  PurchaseFailure.REFUSED,
  PurchaseFailure.EARLIER_REFUSED,
];

interface InAppPurchaseOptions {
  /** The store pays back a failed order by itself. Until then it sells the user no other at this price. */
  onLongRefund: () => void;
}

/**
 * Buys a card pack. `handlePurchase` ends once the cards are there, or with nothing when there are none;
 * it has then told the user why.
 */
export function useInAppPurchase({ onLongRefund }: InAppPurchaseOptions) {
  const { t } = useTranslation();

  const handlePurchase = async (
    { id: optionId, appStoreSkuId: productId, iap }: ShopProductSku,
    purchaseId: string,
  ): Promise<PackPurchase | undefined> => {
    try {
      const cards = await purchaseDesk.buyPack({ productId, purchaseId, optionId });
      return { cards, currency: iap.currency, price: Number(iap.price) };
    } catch (failure) {
      const code = failure instanceof BillingError ? failure.code : '';
      AppLogger.warn(`No pack was bought: ${code}`, failure);
      // Whoever cancels knows it.
      if (code === 'E_USER_CANCELLED') return undefined;
      if (REFUND_TAKES_DAYS.includes(code)) {
        onLongRefund();
        return undefined;
      }
      const message = t(messages[code] ?? OTHER_MESSAGE);
      useToastStore.getState().showToast({ type: ToastStatus.INFO, message });
      return undefined;
    }
  };
  return { handlePurchase };
}
