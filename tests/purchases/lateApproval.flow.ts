/*
 * Follows a card pack whose payment is approved late, once with the app open and once with it
 * closed in between. The purchase is made by direct requests to the sandbox and not on the shop's
 * pages, so no page is waiting for its result. The payment's state then tells how far things are:
 * `waiting`, `paid`, and `used up` after the app has dealt with it.
 */
import type { Page } from 'playwright-core';
import type { Payment } from '../../sandbox/world/store';
import { expect, test, type OpenOptions, type TestSandbox } from '../harness';

const PACK = { skuId: '302-4', productId: 'com.welmora.vossel.bundle4.2025' };
const FAN = { as: 'fan@tavio.test' } satisfies OpenOptions;

async function post(address: string, body: object, token = '') {
  const headers = { 'content-type': 'application/json', authorization: `Bearer ${token}` };
  const response = await fetch(address, { method: 'POST', headers, body: JSON.stringify(body) });
  expect(response.ok).toBe(true);
  return (await response.json()) as { id: string };
}

/** A pack that the fan has asked for, and that somebody else has yet to approve. */
async function askForPack(page: Page, { url, control }: TestSandbox) {
  // The token is read from the running page, so the app has to be up and signed in before this.
  const token = await page.evaluate(
    () =>
      (window as unknown as { tavio: { credentials: Record<string, string> } }).tavio.credentials
        .USER_ACCESS_TOKEN,
  );
  const { id: purchaseId } = await post(
    `${url}/bff/v3/purchase/pre`,
    { productSkuId: PACK.skuId },
    token,
  );
  // The first payment on record supplies the buyer id. A fan without an earlier payment would fail
  // here.
  const [membership] = await control<Payment[]>('GET', 'billing');
  await control('POST', 'billing', { defer: true });
  await post(`${url}/services/billing/request-product`, {
    account: FAN.as,
    productId: PACK.productId,
    buyerId: membership!.buyerId,
    purchaseId,
  });
}

const packState = async ({ control }: TestSandbox) =>
  (await control<Payment[]>('GET', 'billing')).find(({ productId }) => productId === PACK.productId)
    ?.state;

test('a pack is delivered when its payment is approved, whatever page shows', async ({
  page,
  open,
  sandbox,
}) => {
  await open(FAN);
  await page.getByRole('tab').first().waitFor();
  await askForPack(page, sandbox);
  expect(await packState(sandbox)).toBe('waiting');
  await sandbox.control('POST', 'billing', { pay: true });
  await expect.poll(() => packState(sandbox)).toBe('used up');
});

test('a pack that was approved while the app was closed is there after the next start', async ({
  page,
  open,
  sandbox,
}) => {
  await open(FAN);
  await page.getByRole('tab').first().waitFor();
  await askForPack(page, sandbox);
  // With the app gone nobody can take the payment up, which is why it stops at `paid` below.
  await page.goto('about:blank');
  await sandbox.control('POST', 'billing', { pay: true });
  expect(await packState(sandbox)).toBe('paid');
  await open(FAN);
  // The news waits until the launch picture goes.
  await page.getByText('Loaded into Tavio!').waitFor();
  // Zero matches means that the picture is either gone or faded to an inline opacity of 0.
  expect(await page.locator('#launch:not([style*="opacity: 0"])').count()).toBe(0);
  await expect.poll(() => packState(sandbox)).toBe('used up');
});
