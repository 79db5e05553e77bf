import { getArtistListResToArtist, getArtist } from '@/domain/artist';
import { subscriptionApi } from '@/domain/memberships';
import { getShop } from '@/domain/shop';
import { BillingError } from '@/platform/billing/BillingError';
import type { Purchase } from '@/platform/billing/contract';
import { QUERY_KEYS } from '../constants/queryKeys';
import { getQueryClient } from '../queryClient';
import { isRefusedForGood } from '../refusals';
import { isPlanOf } from './isPlanOf';
import { purchaseFailed } from './PurchaseFailure';
import { untilAnswered } from './untilAnswered';

/** For a membership that was paid for earlier: the store's id says which plan it is. */
async function reserveAgain(productId: string): Promise<string> {
  const artists = getArtistListResToArtist(
    (await getArtist().artistControllerGetArtistList()).data,
  );
  const artist = artists.find(({ id }) => isPlanOf(productId, id));
  const plans = artist && (await subscriptionApi.getSubscriptionProducts(artist.id)).data;
  const plan = plans?.productV2Skus.find(({ sku }) => sku.bundleCode === productId);
  if (!plan) throw purchaseFailed('REFUSED');
  return (await getShop().shopControllerPrePurchase({ productSkuId: plan.id })).data.id;
}

/** Tells the server of a subscription that the store has sold. */
export async function completeMembership(
  { productId, purchaseToken = '' }: Purchase,
  reservedId: string | undefined,
): Promise<void> {
  try {
    const purchaseId = reservedId ?? (await untilAnswered(() => reserveAgain(productId)));
    await untilAnswered(() =>
      subscriptionApi.completeSubscriptionPurchase(purchaseToken, purchaseId),
    );
  } catch (failure) {
    if (failure instanceof BillingError) throw failure;
    throw purchaseFailed(isRefusedForGood(failure) ? 'REFUSED' : 'NETWORK');
  }
  void getQueryClient().invalidateQueries({ queryKey: QUERY_KEYS.liveRefreshGroup });
}
