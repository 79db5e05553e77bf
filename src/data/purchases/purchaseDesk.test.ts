import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { PACK_IDS } from '@/domain/shop';
import { BillingError } from '@/platform/billing/BillingError';
import { createBilling } from '@/platform/billing/createBilling';
import { wait } from '@/utils/wait';
import { createPurchaseDesk } from './purchaseDesk';

const store = { open: vi.fn(), fetchPurchases: vi.fn(), finishTransaction: vi.fn() };

vi.mock('@/platform/billing', () => ({ billing: createBilling(async () => store as never) }));
vi.mock('../user/getCachedMe', () => ({ getCachedMe: () => ({ guid: 'me' }) }));
vi.mock('./deliverPack', () => ({ deliverPack: async () => [] }));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.for([
  { opensMs: 0, failsMs: 6000 },
  { opensMs: 3000, failsMs: 3000 },
])('a store that keeps failing slowly is left alone: %o', async ({ opensMs, failsMs }) => {
  store.open.mockImplementation(() => wait(opensMs));
  store.fetchPurchases.mockReset().mockImplementation(async () => {
    await wait(failsMs);
    throw new BillingError('E_SERVICE_ERROR');
  });
  const desk = createPurchaseDesk();
  desk.open();
  await vi.advanceTimersByTimeAsync(200_000);
  store.fetchPurchases.mockClear();
  await vi.advanceTimersByTimeAsync(200_000);
  expect(store.fetchPurchases).not.toHaveBeenCalled();
  desk.close();
});

test('what was paid for is handed out once the store tells of it, though it failed at the start', async () => {
  const purchase = {
    productId: PACK_IDS[0],
    purchaseToken: 'paid',
    purchaseId: 'reserved',
    isFinished: false,
  };
  store.open.mockReset();
  store.fetchPurchases
    .mockReset()
    .mockResolvedValue([purchase])
    // Each time the app asks, the question is repeated once.
    .mockRejectedValueOnce(new BillingError('E_SERVICE_ERROR'))
    .mockRejectedValueOnce(new BillingError('E_SERVICE_ERROR'));
  const desk = createPurchaseDesk();
  desk.open();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(store.finishTransaction).toHaveBeenCalledWith(purchase, true);
  desk.close();
});
