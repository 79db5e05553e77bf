/*
 * Checks what the shop, purchase and membership hooks hand to a page, with a sandbox behind them
 * for the server and the phone's store. Each test renders its hooks together in one component
 * through `read`, since some of them take what another returns, and then looks at the latest
 * render. Before each test the sandbox is reset, a person signs in and an artist is selected, so
 * all three start out the same.
 */
import { control } from '../harness/sandbox';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { Suspense, type ReactNode } from 'react';
import { beforeEach, expect, test } from 'vitest';
import { getQueryClient } from '@/data';
import {
  useArtistSubscriptionHistoryStatus,
  useGetSubscriptionFirstPurchasePromotionStatus,
  useStoreSubscriptions,
  useSubscriptionList,
} from '@/data/memberships';
import {
  useGetAttendancePurchaseProduct,
  useGetIAPProducts,
  useGetShopCategories,
  useGetShopProducts,
  useInAppPurchase,
  usePostPrePurchase,
} from '@/data/shop';
import type { Artist } from '@/domain/artist';
import { mapServerSkus } from '@/domain/memberships';
import { ArtistStore, useToastStore } from '@/stores';
import { signIn, store } from './harness';

/**
 * Shares the query client that `signIn` clears and fills. While a hook suspends, the boundary
 * shows nothing and `result.current` stays null.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={getQueryClient()}>
    <Suspense>{children}</Suspense>
  </QueryClientProvider>
);

/** What the hook gives a page once it needn't wait any more. */
async function read<Result>(useHook: () => Result) {
  const { result } = renderHook(useHook, { wrapper });
  await waitFor(() => expect(result.current).toBeTruthy());
  // Hands back the holder and not its value, because each render replaces `current` and a copy
  // would go stale.
  return result;
}

const select = (id: string) => ArtistStore.setState({ currentArtistInfo: { id } as Artist });

beforeEach(async () => {
  await control('POST', 'reset');
  await signIn('new@tavio.test');
  select('vellora');
});

test('the shop lists products page by page, with the phone’s prices', async () => {
  const shop = await read(() => {
    const { iapProducts } = useGetIAPProducts();
    const { productCategories } = useGetShopCategories();
    return { ...useGetShopProducts(iapProducts), productCategories };
  });
  expect(shop.current.productCategories.map(({ productCount }) => productCount)).toEqual([
    23, 13, 10,
  ]);
  // The second call adds the last 3 products. The third runs past the end and has to leave the
  // list at 23 instead of repeating a page.
  for (const loaded of [20, 23, 23]) {
    await act(async () => shop.current.fetchNextPage());
    await waitFor(() => expect(shop.current.data).toHaveLength(loaded));
  }
  expect(shop.current.count).toBe(23);
  expect(shop.current.data[1]!.skus[1]!.iap).toMatchObject({
    localizedPrice: '₩17,000',
    originalPrice: 17_600,
    discountPrice: 17_000,
  });
});

test('whoever buys hears how it went, and why there are no cards', async () => {
  const shop = await read(() => ({
    ...useGetAttendancePurchaseProduct({ type: 'grid_onboarding' }),
    ...useInAppPurchase({ onLongRefund: () => undefined }),
    ...usePostPrePurchase(),
  }));
  // The server's purchase id comes first, as `handlePurchase` needs it next to the option.
  const buy = async () => {
    const option = shop.current.attendanceProduct.skus[0]!;
    const purchaseId = await shop.current.postPrePurchase(option.preInfo.productSkuHid);
    return shop.current.handlePurchase(option, purchaseId);
  };
  await store({ defer: true });
  expect(await act(buy)).toBeUndefined();
  expect(useToastStore.getState().message).toBe('MEMBERSHIP_E_DEFERRED_PAYMENT_ERROR_TOAST_TEXT');

  // Paying settles the purchase that was deferred above. Waiting for `used up` keeps it from
  // getting mixed up with the second `buy`, which is no longer deferred.
  await store({ pay: true });
  await waitFor(async () =>
    expect(await control('GET', 'billing')).toContainEqual(
      expect.objectContaining({ productId: 'com.welmora.vossel.bundle1.2025', state: 'used up' }),
    ),
  );
  expect(await act(buy)).toMatchObject({
    cards: [{ tokenId: expect.any(Number), artists: ['vellora'] }],
    currency: 'KRW',
    price: 4400,
  });
});

// Only quantities above the owned one are offered: owning 2 leaves 3 and 5, owning 5 leaves none.
test.each([
  { email: 'new@tavio.test', own: undefined, offered: [1, 3, 5], isNew: true, offer: undefined },
  { email: 'offer@tavio.test', own: undefined, offered: [1, 3, 5], isNew: true, offer: 'Mireth' },
  { email: 'fan@tavio.test', own: 3, offered: [5], isNew: false, offer: undefined },
  { email: 'elsewhere@tavio.test', own: 1, offered: [3, 5], isNew: false, offer: undefined },
  { email: 'top@tavio.test', own: 5, offered: [], isNew: false, offer: undefined },
  { email: 'duo@tavio.test', own: 2, offered: [3, 5], isNew: false, offer: undefined },
])('$email sees their membership, and what they can have', async (expected) => {
  await signIn(expected.email);
  const plans = await read(() => {
    const subscriptionList = useSubscriptionList();
    const { iapSubscriptions, isReady } = useStoreSubscriptions(
      subscriptionList.subscriptionProducts,
    );
    return {
      isReady,
      ...mapServerSkus({ subscriptionList, iapSubscriptions }),
      ...useArtistSubscriptionHistoryStatus(),
      ...useGetSubscriptionFirstPurchasePromotionStatus(),
    };
  });
  // `read` is content with any object, even one whose `isReady` is still false, so the store's
  // answer needs a wait of its own.
  await waitFor(() => expect(plans.current.isReady).toBe(true));
  const { myMappedSku, mappedSkus, isEmptySubscriptionHistory, ...status } = plans.current;
  expect({
    email: expected.email,
    own: myMappedSku?.quantity,
    offered: mappedSkus.filter(({ offerToken }) => offerToken).map(({ quantity }) => quantity),
    isNew: isEmptySubscriptionHistory,
    offer: status.purchasedCollectionMember?.name,
  }).toEqual(expected);
});
