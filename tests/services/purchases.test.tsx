import { control, received } from '../harness/sandbox';
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import type { PurchaseContextValue } from '@/data/purchases/PurchaseContext';

let purchases: PurchaseContextValue;
let isBroken = false;

vi.mock('@/root/App', async () => {
  const { usePurchases } = await import('@/data/purchases/PurchaseContext');
  const { useIAPConnection } = await import('@/root/useIAPConnection');
  return {
    App: function App() {
      purchases = usePurchases();
      useIAPConnection();
      if (isBroken) throw new Error('broken');
      return <Text>{purchases.isConnected ? 'connected' : 'apart'}</Text>;
    },
  };
});
const { TavioApp } = await import('@/root/TavioApp');

const PLAN = 'vellora.monthly.1';
const request = () => act(() => purchases.requestSubscription({ productId: PLAN }));
const bought = async () => {
  await waitFor(() => expect(purchases.currentPurchase).toBeDefined());
  return purchases.currentPurchase!;
};
const finish = async (isConsumable: boolean) => {
  const purchase = await bought();
  await act(() => purchases.finishTransaction(purchase, isConsumable));
};

beforeEach(async () => {
  await control('POST', 'reset');
  render(<TavioApp />);
  await screen.findByText('connected');
});

test('a subscription is offered, bought and finished', async () => {
  await act(() => purchases.fetchSubscriptions([PLAN, 'vellora.monthly.3']));
  const { productId, offers } = purchases.subscriptions[1]!;
  expect(productId).toBe('vellora.monthly.3');

  await act(() => purchases.requestSubscription({ productId, offerToken: offers[0]!.offerToken }));
  expect(await bought()).toMatchObject({ productId, purchaseToken: expect.any(String) });
  await finish(false);
  expect(purchases.currentPurchase).toBeUndefined();
  expect((await received('billing')).at(-1)).toMatchObject({
    operation: 'finish-transaction',
    body: { isConsumable: false },
  });
});

test('the store keeps a purchase until it is used up', async () => {
  await request();
  const first = await bought();
  await request();
  await waitFor(() => expect(purchases.currentPurchase).not.toBe(first));
  expect(purchases.currentPurchase).toEqual(first);

  await finish(true);
  await expect(purchases.finishTransaction(first, true)).rejects.toMatchObject({
    code: 'E_ITEM_NOT_OWNED',
  });
  await request();
  expect((await bought()).purchaseToken).not.toBe(first.purchaseToken);
});

test('a refused purchase leaves its error until the next one succeeds', async () => {
  await control('POST', 'billing', { refuse: 'E_USER_CANCELLED' });
  await request();
  await waitFor(() => expect(purchases.currentPurchaseError?.code).toBe('E_USER_CANCELLED'));
  await request();
  await bought();
  expect(purchases.currentPurchaseError).toBeUndefined();
});

test('a purchase outlives a crash of the app, which connects anew', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  await request();
  const purchase = await bought();

  isBroken = true;
  await act(() => purchases.fetchSubscriptions([PLAN]));
  const retry = await screen.findByRole('button', { name: 'Refresh' });
  isBroken = false;
  fireEvent.click(retry);
  await screen.findByText('connected');
  expect(purchases.currentPurchase).toBe(purchase);

  cleanup();
  await waitFor(async () =>
    expect((await received('billing')).map(({ operation }) => operation)).toEqual([
      'open',
      'request-subscription',
      'end',
      'open',
      'end',
    ]),
  );
});
