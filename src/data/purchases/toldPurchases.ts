import { AppLogger } from '@/core/logger';
import { ASYNC_STORAGE_KEY } from '@/core/storage';
import { lastingList } from '../lastingList';

interface ToldPurchase {
  purchaseToken: string;
}

const list = lastingList<ToldPurchase>(ASYNC_STORAGE_KEY.UnfinishedPurchases, ({ purchaseToken }) =>
  Boolean(purchaseToken),
);

const replace = ({ purchaseToken }: ToldPurchase, isKept: boolean) =>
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
export const toldPurchases = {
  add: (purchase: ToldPurchase) => replace(purchase, true),
  remove: (purchase: ToldPurchase) => replace(purchase, false),
  has: async ({ purchaseToken }: ToldPurchase): Promise<boolean> =>
    (await list.own().catch(() => [])).some((one) => one.purchaseToken === purchaseToken),
};
