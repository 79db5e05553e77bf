import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const PAGE = { path: '/gallery', c: 'AppBar', as: 'fan@tavio.test' };
const bar = (page: Page, name: string) => page.getByRole('group', { name, exact: true });

test('the shop opens from its button, which shows what is new of the selected artist', async ({
  page,
  open,
  sandbox,
}) => {
  // The first artist has something new, and this answer comes after another artist was chosen.
  await sandbox.fault({ path: '/services/remote-config', delayMs: 1500, times: 1 });
  await open(PAGE);
  const tab = bar(page, 'Artist, icon');
  const shop = (name: string) => bar(page, name).getByRole('button', { name: 'Shop' });
  const isNew = tab.getByText('N', { exact: true });
  await page.getByRole('button', { name: 'ondrel' }).first().click();
  await page.waitForTimeout(2000);
  expect(await isNew.count()).toBe(0);
  await page.getByRole('button', { name: 'vellora' }).first().click();
  await isNew.waitFor();

  const title = page.getByRole('heading', { name: 'The shop' });
  await shop('Back, shop, VUNO').click();
  await title.waitFor();
  await page.evaluate(() => window.phone.back());
  await title.waitFor({ state: 'detached' });
  expect(await sandbox.logged('CLICK_TAB')).toEqual([]);
  await shop('Artist, shop, VUNO').click();
  await title.waitFor();
  await expect.poll(() => sandbox.logged('CLICK_TAB')).toMatchObject([{ tab_name: 'shop' }]);
});

test('the balance shows what it is for, and is a dash until it has been read', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.fault({ path: '/chain', delayMs: 1000, times: 1 });
  await open(PAGE);
  const chip = bar(page, 'Back, title, VUNO').getByRole('button', { name: 'VUNO' });
  await chip.getByText('-').waitFor();
  await chip.getByText('1,200').waitFor();

  const tooltip = page.getByRole('tooltip');
  await chip.tap();
  await tooltip.getByText('Collect VUNO through Vossel.').waitFor();
  const [box, at] = await Promise.all([tooltip.boundingBox(), chip.boundingBox()]);
  expect(box!.x + box!.width).toBeCloseTo(at!.x + at!.width);
  const { x, y } = at!;
  await page.touchscreen.tap(x + 20, y + 20);
  await tooltip.waitFor({ state: 'detached' });
});

test('the points lead to the web shop with a token for one sign-in', async ({
  page,
  open,
  sandbox,
}) => {
  const TOKEN = '/bff/v3/users/web-login-token';
  await sandbox.fault({ path: TOKEN, status: 500, times: 1 });
  await open(PAGE);
  const points = bar(page, 'Back, points').getByRole('button', { name: '128.4K' });
  const opened = () => page.evaluate(() => window.phone.opened);
  await points.click();
  await page.getByText('Pressed: Back, points, right').waitFor();
  await expect.poll(async () => (await sandbox.requests(TOKEN)).length).toBe(1);
  expect(await opened()).toEqual([]);
  await points.click();
  await expect.poll(opened).toEqual([expect.stringMatching(/\/login\/app-to-web\?token=[\w-]+$/)]);
});
