import { useNavigation } from '@react-navigation/native';
import {
  getQueryClient,
  invalidateQueriesByIncludes,
  isRefusedForGood,
  QUERY_KEYS,
  useCurrentArtistId,
} from '@/data';
import { mySubscriptionQuery, usePostAccountGuard } from '@/data/memberships';
import { isPlanOf, purchaseDesk, PurchaseFailure } from '@/data/purchases';
import { usePostPrePurchase } from '@/data/shop';
import { isMember, type MappedSku } from '@/domain/memberships';
import { isPack } from '@/domain/shop';
import { billing } from '@/platform/billing';
import { BillingError } from '@/platform/billing/BillingError';
import type { Purchase } from '@/platform/billing/contract';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { SubscriptionErrorType, subscriptionFailed } from './SubscriptionErrorType';

interface MembershipSubscriptionOptions {
  /** Called once the user is a member. The purchase is in progress until it has ended. */
  onSuccess: (plan: MappedSku) => unknown;
  /** For `useMembershipError`, which tells the user. */
  onFail: (failure: unknown, plan: MappedSku) => void;
}

const noNetwork = () => new BillingError(PurchaseFailure.NETWORK);

/** Sells the plans of the selected artist. A larger plan takes the place of the one that the user has. */
export function useMembershipSubscription({ onSuccess, onFail }: MembershipSubscriptionOptions) {
  const navigation = useNavigation();
  const artistId = useCurrentArtistId();
  const { postAccountGuard } = usePostAccountGuard();
  const { postPrePurchase } = usePostPrePurchase({ throwOnError: true });

  /** Whoever pays on this phone may pay for one user only. */
  const guard = async ({ orderId: platformToken = '' }: Purchase) => {
    try {
      await postAccountGuard({ platformToken });
    } catch (failure) {
      if (!isRefusedForGood(failure)) throw noNetwork();
      throw subscriptionFailed(SubscriptionErrorType.MARKET_ACCOUNT_USED_BY_OTHER_MEMBERSHIP);
    }
  };

  /** The subscription of this artist that ends when the user buys another one. */
  const findFormer = async () => {
    const [mine, purchases, pending] = await Promise.all([
      // They may have become a member elsewhere since the page was opened.
      getQueryClient()
        .fetchQuery(mySubscriptionQuery(artistId))
        .catch(() => Promise.reject(noNetwork())),
      billing.fetchPurchases(),
      billing.fetchPending(),
    ]);
    // Once somebody approves it, the user would pay for both.
    if (pending.some(({ productId }) => isPlanOf(productId, artistId))) {
      throw new BillingError('E_DEFERRED_PAYMENT');
    }
    const subscriptions = purchases.filter(({ productId }) => !isPack(productId));
    const former = subscriptions.find(({ productId }) => isPlanOf(productId, artistId));
    // The store would sell a second plan beside one that it doesn't know of.
    if (isMember(mine) && !former) {
      throw subscriptionFailed(SubscriptionErrorType.MEMBERSHIP_CAN_NOT_CHANGE_PLAN);
    }
    const first = former ?? subscriptions[0];
    if (first) await guard(first);
    return former;
  };

  /** Ends with whether the user is a member now. */
  const subscribe = async ({ id, sku: { bundleCode: productId }, offerToken }: MappedSku) => {
    if (!offerToken) {
      // The store may only have been out of reach.
      void invalidateQueriesByIncludes({ queryKeys: [QUERY_KEYS.iapSubscriptions.fixed] });
      throw new BillingError('E_ITEM_UNAVAILABLE');
    }
    const former = await findFormer();
    const purchaseId = await postPrePurchase(id);
    // Whoever has followed a link meanwhile is not asked for money on another page.
    if (!navigation.isFocused()) return false;
    await purchaseDesk.buyMembership({
      productId,
      offerToken,
      purchaseId,
      // What was paid for and never reached the server is told again in place of being sold anew.
      replaces: former?.productId === productId ? undefined : former,
    });
    return true;
  };

  const [purchaseInProgress, handlePurchase] = useOneAtATime(async (plan: MappedSku) => {
    try {
      if (!(await subscribe(plan))) return;
    } catch (failure) {
      return onFail(failure, plan);
    }
    await onSuccess(plan);
  });
  return { purchaseInProgress, handlePurchase };
}
