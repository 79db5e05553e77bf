import { BillingError } from '@/platform/billing/BillingError';

/**
 * How a purchase ends without goods, beside the store's own codes. None of them is a loss: what was paid
 * has been or will be delivered, or paid back.
 */
export const PurchaseFailure = {
  /** Another purchase runs. It goes on. */
  BUSY: 'E_PURCHASE_RUNNING',
  /** The server didn't answer. The desk goes on asking it. */
  NETWORK: 'E_NETWORK_ERROR',
  /** The server refused the purchase, and has paid it back. */
  REFUNDED: 'E_REFUNDED',
  /** The server refused the purchase, and has yet to pay it back. The desk goes on asking it to. */
  NOT_ENDED: 'E_NOT_ENDED',
  /** The server refused the purchase. The store pays it back by itself. */
  REFUSED: 'E_RECEIPT_FAILED',
  /** Until the store has paid back an earlier purchase, it sells the same no second time. */
  EARLIER_REFUSED: 'E_EARLIER_REFUSED',
  /** The store's account has it already, for another user of the app. */
  ALREADY_OWNED: 'E_ALREADY_OWNED',
} as const;

export const purchaseFailed = (code: keyof typeof PurchaseFailure) =>
  new BillingError(PurchaseFailure[code]);

export const hasFailedWith = (failure: unknown, ...codes: (keyof typeof PurchaseFailure)[]) =>
  failure instanceof BillingError && codes.some((code) => PurchaseFailure[code] === failure.code);
