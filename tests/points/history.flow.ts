/*
 * Checks the list of point transactions, once for a fan who has many and once for one who has
 * none. The first test counts requests by their skip value through paging, a failed refresh and a
 * second visit, so each step builds on the number of requests before it. The second follows the
 * button that an empty history offers.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, test } from '../harness';
import { pull } from '../harness/pull';

const HISTORY = '/bff/v3/point-transactions';

const openHistory = (page: Page) =>
  page.evaluate(() => window.phone.open('PointDetailScreen', undefined));

test('the history is read on to its first row, and stays when it can’t be read anew', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/my' });
  const board = page.getByRole('button', { name: 'Point' });
  const digitsOf = async (text: Locator) => (await text.textContent())!.replace(/\D/g, '');
  // Just the digits are compared, so separators and units may differ between the two screens. An
  // empty string means that the number hasn't come yet.
  await expect.poll(() => digitsOf(board)).not.toBe('');
  const total = await digitsOf(board);
  await board.click();
  const shown = page.getByText('Total Points').locator('xpath=following-sibling::*[1]');
  await expect.poll(() => digitsOf(shown)).toBe(total);

  await page.getByRole('button', { name: 'About Reward Point' }).click();
  await page.getByText('Reward Points are used first when spending Points.').waitFor();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  const skipped = async () => (await sandbox.requests(HISTORY)).map(({ query }) => query.skip);
  await page.mouse.move(195, 500);
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 900);
      // Rows come in steps of 30, and each poll scrolls on until the third request has been made.
      return skipped();
    })
    .toEqual(['0', '30', '60']);

  await page.mouse.wheel(0, -20_000);
  await sandbox.fault({ path: HISTORY, status: 400 });
  await pull(page);
  // Three pages and the pull make four. Waiting for this first ensures that the refresh was really
  // asked for before the rows are looked at.
  await expect.poll(async () => (await skipped()).length).toBe(4);
  await page.getByText('+10P').first().waitFor();
  await sandbox.endFaults();

  // The next visit begins anew.
  await page.keyboard.press('Escape');
  await openHistory(page);
  await page.getByText('+10P').first().waitFor();
  // Drops those four, which leaves one request from the beginning of the list.
  await expect.poll(async () => (await skipped()).slice(4)).toEqual(['0']);
  await expect
    .poll(() => sandbox.logged('VIEW_MY_ASSET'))
    .toMatchObject([
      { kind: 'point', artist: 'vellora' },
      { kind: 'point', artist: 'vellora' },
    ]);
});

test('who has no points yet finds the way to some', async ({ page, open, sandbox }) => {
  await open({ as: 'missions@tavio.test', link: 'tavio://vellora/collect' });
  await openHistory(page);
  await page.getByText('There is no Point usage history.').waitFor();
  const recharge = page.getByRole('button', { name: 'Go to Recharge Points' });
  // Fails a single time, so the second press gets its answer without the fault being ended.
  await sandbox.fault({ path: '/bff/v3/users/web-login-token', status: 500, times: 1 });
  await recharge.click();
  await page.getByText('Something went wrong').waitFor();
  await recharge.click();
  // The button is pressed twice, yet exactly one event is expected.
  await expect
    .poll(() => sandbox.logged('CLICK_POINT_BUTTON_WEBSHOP'))
    .toMatchObject([{ path: 'history' }]);
});
