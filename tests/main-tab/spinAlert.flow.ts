/*
 * Checks the notice of a running spin: a press leads to the Spin page and is logged, closing it
 * lasts over a reload, and another artist's notice still shows. A setting of the remote config can
 * keep it away altogether.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const alert = (page: Page) => page.getByRole('button', { name: 'Spin your Vossel now!' });

test('the spin is announced until the fan closes it, for each artist apart', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test' });
  await alert(page).click();
  await page.getByRole('heading', { name: 'Spin' }).waitFor();
  await expect
    .poll(() => sandbox.logged('CLICK_WIDGET_POPUP_MAIN'))
    .toMatchObject([{ type: 'spin' }]);

  await page.reload();
  await alert(page).waitFor();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.reload();
  // This text shows that the page has loaded. The pause then gives the notice time to appear if it
  // wrongly would.
  await page.getByText('Soundcheck is done').waitFor();
  await page.waitForTimeout(500);
  expect(await alert(page).count()).toBe(0);

  // A card that waits to be picked is told in any case.
  await page.goto(`${sandbox.url}/?as=fan@tavio.test&link=tavio://ondrel/news`);
  await page.getByRole('button', { name: 'A Spin is in progress!' }).click();
  // The log outlives page loads: this press adds to the one at the start.
  await expect.poll(() => sandbox.logged('CLICK_WIDGET_POPUP_MAIN')).toHaveLength(2);
});

test('no spin is announced that the makers have switched off', async ({ page, open, sandbox }) => {
  // Set before the app opens, so that its first read already finds the spin switched off.
  await sandbox.control('POST', 'remote-config', { spin_enabled_vellora: 'false' });
  await open({ as: 'fan@tavio.test' });
  await page.getByText('Soundcheck is done').waitFor();
  await page.waitForTimeout(500);
  expect(await alert(page).count()).toBe(0);
});
