import { AppLogger } from '@/core/logger';
import { ASYNC_STORAGE_KEY } from '@/core/storage';
import { lastingList } from '../lastingList';

interface UnfinishedPurchase {
  purchaseToken: string;
}

const list = lastingList<UnfinishedPurchase>(
  ASYNC_STORAGE_KEY.UnfinishedPurchases,
  ({ purchaseToken }) => Boolean(purchaseToken),
);

const replace = ({ purchaseToken }: UnfinishedPurchase, isKept: boolean) =>
  list
    .change((all, owner) => [
      ...all.filter((one) => one.purchaseToken !== purchaseToken),
      ...(isKept ? [{ purchaseToken, owner }] : []),
    ])
    .catch((failure: unknown) => AppLogger.warn('The phone could not note a purchase', failure));

/**
 * Purchases whose goods the user knows of, and the store doesn't: it tells of them at each start, which is no
 * news. A phone that can't note them tells the user once more.
 */
export const unfinishedPurchases = {
  add: (purchase: UnfinishedPurchase) => replace(purchase, true),
  remove: (purchase: UnfinishedPurchase) => replace(purchase, false),
  has: async ({ purchaseToken }: UnfinishedPurchase): Promise<boolean> =>
    (await list.own().catch(() => [])).some((one) => one.purchaseToken === purchaseToken),
};
