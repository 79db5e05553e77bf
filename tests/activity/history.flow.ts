/*
 * Drives the activity history page in a browser and checks both what the fan sees and what the
 * sandbox has recorded. The tests enter through a deep link, press History, and later read back
 * the requests and logged events. The month label is worked out once when the module loads, so the
 * expected button text follows the machine's clock with English month names.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const HISTORY = '/bff/v3/activities/history';
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const now = new Date();
const month = now.toLocaleString('en-US', { month: 'short' });

test('a fan looks for what they did with their cards', async ({ page, open, sandbox }) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/activity' });
  await button(page, 'History').click();
  await button(page, `${month} ${now.getFullYear()}`).waitFor();
  const vossel = page.getByRole('tab', { name: 'Vossel' });
  await vossel.click();
  await button(page, 'Send').click();
  // Coming back to the tab puts its chip on All again. The requests below hold no second
  // vossel_all, so the return is served without asking the server, while the log still gains a
  // fourth entry.
  await vossel.click();
  await page.getByRole('button', { name: 'All', pressed: true }).waitFor();

  const types = async () => (await sandbox.requests(HISTORY)).map(({ query }) => query.historyType);
  expect(await types()).toEqual(['all', 'vossel_all', 'vossel_send']);
  await expect
    .poll(() => sandbox.logged('VIEW_ACTIVITY_HISTORY'))
    .toMatchObject([
      { tab_name: 'all' },
      { tab_name: 'vossel', chip_name: 'all' },
      { tab_name: 'vossel', chip_name: 'send' },
      { tab_name: 'vossel', chip_name: 'all' },
    ]);
});

test('a fan who does not want to wait chooses something else', async ({ page, open, sandbox }) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/activity' });
  await button(page, 'History').click();
  const period = button(page, `${month} ${now.getFullYear()}`);
  await period.waitFor();
  // Set only after the first list has loaded, and for one request, so it is the Grid list that
  // hangs and the Solvane list that gets through.
  await sandbox.fault({ path: HISTORY, hang: true, times: 1 });
  await page.getByRole('tab', { name: 'Grid' }).click();
  await page.getByRole('progressbar').waitFor();
  await page.getByRole('tab', { name: 'Solvane' }).click();
  await period.waitFor();
});

test('a month is chosen on the wheels, and stays chosen there until it is applied', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'collector@tavio.test', link: 'tavio://vellora/activity' });
  await button(page, 'History').click();
  const [thisYear, lastYear] = [now.getFullYear(), now.getFullYear() - 1];
  const period = button(page, `${month} ${thisYear}`);
  await period.click();
  await page.getByText(`${thisYear}`, { exact: true }).hover();
  await page.mouse.wheel(0, -40);
  // While a sheet leaves, the next one may be there already.
  const chosenYear = page
    .locator('[aria-selected=true]')
    .getByText(`${lastYear}`, { exact: true })
    .last();
  await chosenYear.waitFor();
  // Going back closes the sheet without applying. Apply must be gone before the period is pressed
  // again, or the old sheet could still be there.
  await page.evaluate(() => window.phone.back());
  await button(page, 'Apply').waitFor({ state: 'detached' });

  await period.click();
  await chosenYear.waitFor();
  await button(page, 'Apply').click();
  await button(page, `${month} ${lastYear}`).waitFor();
  const asked = (await sandbox.requests(HISTORY)).at(-1)!;
  // The range is one whole month in local time, sent as UTC. For July 2024 it runs from 1 July
  // 00:00:00.000 to 31 July 23:59:59.999. In December the month index 12 rolls over to January, so
  // the end is still right.
  expect(asked.query.fromTimestamp).toBe(new Date(lastYear, now.getMonth()).toISOString());
  expect(asked.query.toTimestamp).toBe(
    new Date(new Date(lastYear, now.getMonth() + 1).getTime() - 1).toISOString(),
  );
  const events = async () => (await sandbox.logged(/DURATION_FILTER/)).map(({ event }) => event);
  // The order is compared exactly. The first opening ends in a close alone, the second in an
  // apply, its click and then a close as well.
  await expect
    .poll(events)
    .toEqual([
      'CLICK_DURATION_FILTER',
      'VIEW_DURATION_FILTER_BOTTOMSHEET',
      'CLICK_DURATION_FILTER_BOTTOMSHEET_CLOSE',
      'CLICK_DURATION_FILTER',
      'VIEW_DURATION_FILTER_BOTTOMSHEET',
      'APPLY_DURATION_FILTER',
      'CLICK_DURATION_FILTER_BOTTOMSHEET_APPLY',
      'CLICK_DURATION_FILTER_BOTTOMSHEET_CLOSE',
    ]);
});
