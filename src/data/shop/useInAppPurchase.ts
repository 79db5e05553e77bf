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

/** Whoever cancels knows it; the other failures have to be told. */
const messages: Readonly<Record<string, string>> = {
  [PurchaseFailure.NETWORK]: 'NETWORK_CONNECTION_ERROR_TOAST_TEXT',
  [PurchaseFailure.REFUNDED]: 'SHOP_REFUND_SUCCESS',
  [PurchaseFailure.REFUSED]: 'MEMBERSHIP_E_FAILED_ERROR_TOAST_TEXT',
  E_DEFERRED_PAYMENT: 'MEMBERSHIP_E_DEFERRED_PAYMENT_ERROR_TOAST_TEXT',
};

/**
 * Buys a card pack. `handlePurchase` ends once the cards are there, or with nothing when there are none;
 * it has then told the user why.
 */
export function useInAppPurchase() {
  const { t } = useTranslation();

  const handlePurchase = async (
    { appStoreSkuId: productId, iap }: ShopProductSku,
    purchaseId: string,
  ): Promise<PackPurchase | undefined> => {
    try {
      const cards = await purchaseDesk.buyPack({ productId, purchaseId });
      return { cards, currency: iap.currency, price: Number(iap.price) };
    } catch (failure) {
      const code = failure instanceof BillingError ? failure.code : '';
      AppLogger.warn(`No pack was bought: ${code}`, failure);
      const message = messages[code];
      if (message) {
        useToastStore.getState().showToast({ type: ToastStatus.INFO, message: t(message) });
      }
      return undefined;
    }
  };
  return { handlePurchase };
}
