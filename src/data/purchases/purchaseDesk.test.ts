import { expect, test, vi } from 'vitest';
import { BillingError } from '@/platform/billing/BillingError';
import { createBilling } from '@/platform/billing/createBilling';
import { wait } from '@/utils/wait';
import { createPurchaseDesk } from './purchaseDesk';

const store = { open: vi.fn(), fetchPurchases: vi.fn() };

vi.mock('@/platform/billing', () => ({ billing: createBilling(async () => store as never) }));
vi.mock('../user/getCachedMe', () => ({ getCachedMe: () => ({ guid: 'me' }) }));

test.for([
  { opensMs: 0, failsMs: 6000 },
  { opensMs: 3000, failsMs: 3000 },
])('a store that keeps failing slowly is left alone: %o', async ({ opensMs, failsMs }) => {
  vi.useFakeTimers();
  store.open.mockImplementation(() => wait(opensMs));
  store.fetchPurchases.mockReset().mockImplementation(async () => {
    await wait(failsMs);
    throw new BillingError('E_SERVICE_ERROR');
  });
  const desk = createPurchaseDesk();
  desk.open();
  await vi.advanceTimersByTimeAsync(60_000);
  store.fetchPurchases.mockClear();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(store.fetchPurchases).not.toHaveBeenCalled();
  desk.close();
  vi.useRealTimers();
});
