import type { Page } from 'playwright-core';
import { expect, test } from '../harness';
import { hear } from '../harness/hear';

const REWARDS = '/bff/v3/event-rewards';
const onCollect = { as: 'fan@tavio.test', link: 'tavio://vellora/collect' };

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** How many kinds of cards the fan has. */
const countTypes = async (page: Page) =>
  parseInt((await page.getByText(/^\d+ types$/).textContent())!);

async function openRewards(page: Page) {
  await button(page, 'Vossel reward available').click();
  await page.getByText('45 items').waitFor();
}

test('a fan looks at what waits, asks for all of it once, and finds the cards', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onCollect);
  const before = await countTypes(page);
  await openRewards(page);
  await button(page, 'Mirage fan sign').first().click();
  await page.getByText('Mirage fan sign').last().waitFor();
  await page.keyboard.press('Escape');
  await button(page, 'Close').waitFor({ state: 'detached' });

  await page.mouse.move(195, 500);
  const requested = page.getByText('Requested').first();
  while (!(await requested.isVisible())) {
    await page.mouse.wheel(0, 2000);
    await page.waitForTimeout(100);
  }
  const pages = (await sandbox.requests(REWARDS)).map(({ query }) => query.page).filter(Boolean);
  expect(pages).toEqual(['1', '2']);

  await button(page, 'Receive all').dblclick();
  await page.getByText('Successfully requested').waitFor();
  await sandbox.fault({ path: REWARDS, status: 500 });
  await button(page, 'Confirm').click();
  await page.getByText('0 items', { exact: true }).waitFor();
  await sandbox.endFaults();
  expect(await button(page, 'Receive all').isDisabled()).toBe(true);
  const claims = (await sandbox.requests(REWARDS)).filter(({ method }) => method === 'POST');
  expect(claims.map(({ query }) => query)).toEqual([{ artistName: 'vellora' }]);
  expect(await sandbox.logged('COMPLETE_EVENT_REWARD')).toMatchObject([{ quantity: 45 }]);

  await button(page, 'Go back').click();
  await expect.poll(() => countTypes(page)).toBeGreaterThan(before);
  expect(await button(page, 'Vossel reward available').count()).toBe(0);
});

test('a refused claim can be repeated, and one whose answer got lost has counted', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onCollect);
  await openRewards(page);
  await sandbox.fault({ path: REWARDS, method: 'POST', status: 400, times: 1 });
  await button(page, 'Receive all').click();
  await hear(page, 'Something went wrong');
  await page.getByText('45 items').waitFor();

  await sandbox.fault({ path: REWARDS, method: 'POST', lose: true, times: 1 });
  await button(page, 'Receive all').click();
  await page.getByText('Successfully requested').waitFor();
});

test('a claim is none too late because its answer and the list got lost', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onCollect);
  await openRewards(page);
  await sandbox.fault({ path: REWARDS, method: 'POST', lose: true, times: 1 });
  await sandbox.fault({ path: REWARDS, exact: true, method: 'GET', status: 500, times: 1 });
  await button(page, 'Receive all').click();
  await page.getByText('Something went wrong').waitFor();
  await page.getByText('0 items', { exact: true }).waitFor();
});

test('a claim stays with its artist when a link selects another', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onCollect);
  await openRewards(page);
  const check = `${REWARDS}/check`;
  const { length } = await sandbox.requests(check);
  await sandbox.fault({ path: check, delayMs: 2000, times: 1 });
  await button(page, 'Receive all').click();
  await expect.poll(async () => (await sandbox.requests(check)).length).toBeGreaterThan(length);
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/shop'));
  const claims = async () =>
    (await sandbox.requests(REWARDS)).filter(({ method }) => method === 'POST');
  await expect.poll(claims).toMatchObject([{ status: 200, query: { artistName: 'vellora' } }]);
  expect(await page.getByText('Successfully requested').count()).toBe(0);
  await page.evaluate(() => window.phone.back());
  await button(page, 'Confirm').click();
  await page.getByText('0 items', { exact: true }).waitFor();
});

test('after the period a claim says that it comes too late', async ({ page, open, sandbox }) => {
  await open(onCollect);
  await openRewards(page);
  await sandbox.control('POST', 'clock', { advanceMs: 30 * 24 * 60 * 60 * 1000 });
  await button(page, 'Receive all').click();
  await page.getByText('The event reward already expired.').waitFor();
  await button(page, 'Confirm').click();
  await page.getByText(/^\d+ types$/).waitFor();
});

test('a claim that the end of the period overtakes is no success', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onCollect);
  await openRewards(page);
  await page.route(`**${REWARDS}?*`, async (route) => {
    if (route.request().method() === 'POST') {
      await sandbox.control('POST', 'clock', { advanceMs: 30 * 24 * 60 * 60 * 1000 });
    }
    await route.continue();
  });
  await button(page, 'Receive all').click();
  await page.getByText('The event reward already expired.').waitFor();
  expect(await sandbox.logged('COMPLETE_EVENT_REWARD')).toEqual([]);
});

test('a claim is none too late because nobody could say whether it is', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.fault({ path: `${REWARDS}/check`, status: 400 });
  await open(onCollect);
  await page.getByText(/^\d+ types$/).waitFor();
  await page.evaluate(() => window.phone.open('ManualClaimScreen', {}));
  await button(page, 'Receive all').click();
  await page.getByText('Successfully requested').waitFor();
});

test('without rewards there is nothing to ask for', async ({ page, open }) => {
  await open({ ...onCollect, link: 'tavio://ondrel/collect' });
  await page.getByText(/^\d+ types$/).waitFor();
  await page.evaluate(() => window.phone.open('ManualClaimScreen', {}));
  await page.getByText('No Vossel reward available').waitFor();
  expect(await button(page, 'Receive all').isDisabled()).toBe(true);
});
