import { getShop, purchaseVosselResponseDtoToVossel } from '@/domain/shop';
import type { Vossel } from '@/domain/cards';
import type { Purchase } from '@/platform/billing/contract';
import { noteUncountedPack } from '../attendance/uncountedPack';
import { refreshCardSummaries } from '../cards/refreshCardSummaries';
import { QUERY_KEYS, QUERY_NAME } from '../constants/queryKeys';
import { serverCodeOf } from '../handleErrorResponse';
import { getQueryClient, MAX_RETRIES } from '../queryClient';
import { isRefusedForGood } from '../refusals';
import { purchaseFailed } from './PurchaseFailure';
import { untilAnswered } from './untilAnswered';

/** Whatever shows cards, grids, missions, what the shop offers, or how often the user has bought something. */
function refreshWhatChanged(artistId?: string): void {
  noteUncountedPack(artistId);
  refreshCardSummaries(
    QUERY_NAME.SPECIAL_GRID_LIST,
    QUERY_KEYS.subscription.promotionStatus.fixed,
    ...QUERY_KEYS.product.all,
    ...QUERY_KEYS.attendance.all,
  );
  void getQueryClient().invalidateQueries({ queryKey: QUERY_KEYS.users.me() });
}

const orderOf = ({ packageName = '', orderId = '' }: Purchase) => ({ packageName, orderId });

/** Has the server pay back what it has refused. That ends the purchase without goods, so it always fails. */
export async function refundPack(purchase: Purchase): Promise<never> {
  try {
    await untilAnswered(
      () => getShop().shopControllerGoogleRefund(orderOf(purchase)),
      (tries) => tries < MAX_RETRIES,
    );
  } catch (failure) {
    throw purchaseFailed(isRefusedForGood(failure) ? 'REFUSED' : 'NOT_ENDED');
  }
  throw purchaseFailed('REFUNDED');
}

/**
 * Has the server give out the cards of a pack. Only what it refuses when it is asked for the first time
 * after the payment is paid back at once: later on, a refusal may mean that the cards were given out and
 * the answer got lost.
 */
export async function deliverPack(
  purchase: Purchase,
  purchaseId: string,
  isJustPaid: boolean,
): Promise<Vossel[]> {
  let isFirstTry = isJustPaid;
  try {
    const { data } = await untilAnswered((tries) => {
      isFirstTry = isJustPaid && tries === 0;
      return getShop().shopControllerPurchase({
        platform: 'android',
        receiptId: purchase.purchaseToken ?? '',
        purchaseHid: purchaseId,
        refund: orderOf(purchase),
      });
    });
    refreshWhatChanged(data.vossels[0]?.artistName);
    return data.vossels.map(purchaseVosselResponseDtoToVossel);
  } catch (failure) {
    // A gateway on the way may refuse too, but it doesn't name a reason as the server does.
    if (!isRefusedForGood(failure) || !serverCodeOf(failure)) throw purchaseFailed('NETWORK');
    if (isFirstTry) return refundPack(purchase);
    refreshWhatChanged();
    throw purchaseFailed('REFUSED');
  }
}
