/*
 * Opens a signed-in person's own profile through a link and checks what it asks the server for,
 * what it shows and what it logs. The first test waits for texts on the screen, then compares the
 * sandbox's request log with a list of paths, whose counts must rise by one with each visit. The
 * other two look at the pinned cards and at the marks on hidden parts.
 */
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';

const SHOWN = [
  '/bff/v3/users/1001',
  '/bff/v3/users/1001/profile-visibility',
  '/bff/v3/vossel-summary/favorites',
  '/bff/v3/user-stats-daily',
  '/bff/v3/channels',
  '/bff/v4/pinned-badges',
  '/bff/v4/activities/my-vossels',
];
const asFan = { as: 'fan@tavio.test', link: 'tavio://vellora/activity' };

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

const each = (times: number) => SHOWN.map(() => times);
/**
 * Gives one number per path in the order of SHOWN, so it compares directly with each(2), which is
 * seven twos. Only an equal path counts: a request to a longer one below it is left out.
 */
const counts = async (sandbox: TestSandbox) => {
  const requests = await sandbox.requests();
  return SHOWN.map((shown) => requests.filter(({ path }) => path === shown).length);
};

test('a fan’s profile is read once at first, and anew whenever they come back to it', async ({
  page,
  open,
  sandbox,
}) => {
  await open(asFan);
  await page.getByText('with Lorelight D+120 · 12-Day Streak').waitFor();
  await page.getByText('Front row or nothing').waitFor();
  await page.getByText('D+45', { exact: true }).waitFor();
  await page.getByText('Badges', { exact: true }).waitFor();
  await button(page, 'On/Offline').waitFor();
  expect(await counts(sandbox)).toEqual(each(1));
  expect(await page.getByText('Only Me').count()).toBe(0);

  await tab(page, 'Home').click();
  await tab(page, 'Profile').click();
  // The first visit has already proved the texts, and waiting for them again would not show a new
  // reading, so the log is polled.
  await expect.poll(() => counts(sandbox)).toEqual(each(2));
  await button(page, 'History').click();
  await expect.poll(() => sandbox.logged('CLICK_ACTIVITY_HISTORY')).toHaveLength(1);
  await page.evaluate(() => window.phone.back());
  await expect.poll(() => counts(sandbox)).toEqual(each(3));
  await expect.poll(() => sandbox.logged('VIEW_ACTIVITY')).toHaveLength(1);
});

test('pinned cards beyond the first row show on demand, and only that is logged', async ({
  page,
  open,
  sandbox,
}) => {
  await open(asFan);
  const cards = page.getByRole('img', { name: /^\d{3}D$/ });
  await expect.poll(() => cards.count()).toBe(3);
  await button(page, 'Show More').click();
  await expect.poll(() => cards.count()).toBe(8);
  await button(page, 'Show Less').click();
  await expect.poll(() => cards.count()).toBe(3);
  await expect.poll(() => sandbox.logged('CLICK_EXPAND_FAVORITE_VOSSEL')).toHaveLength(1);
});

test('the owner sees what they hide, and that only they do', async ({ page, open }) => {
  await open({ as: 'mosslamp@tavio.test', link: 'tavio://vellora/activity' });
  await page.getByText('Joined Channels').waitFor();
  await expect.poll(() => page.getByText('Only Me').count()).toBeGreaterThan(3);
});
