/*
 * Checks the fan's own page while the points fail and recover, and then that signing out leaves
 * nothing for the next user. The first test sets its fault before the app opens, lifts it and
 * pulls the page to get the balance. The second loads several pages as one fan, signs out, comes
 * in as another through logIn, and looks for traces of the first in the storage and on the pages.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';
import { pull } from '../harness/pull';
import { logIn } from './logIn';

const asFan = { as: 'fan@tavio.test', link: 'tavio://vellora/my' };
/**
 * exact applies to names given as text; a pattern has to bring its own ^ and $.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const landing = (page: Page) => button(page, 'Start Tavio');

test('the page stands also when the points can’t be read, and shows them as soon as they can', async ({
  page,
  open,
  sandbox,
}) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await sandbox.fault({ path: '/bff/v3/point', exact: true, status: 400 });
  await open(asFan);
  // A dash stands in for the balance, and the rest of the page is there all the same. After the
  // pull the name ends in 1,370 instead.
  await button(page, /^Point.*-$/).waitFor();
  await button(page, 'Sign Out').waitFor();
  await sandbox.endFaults();
  await pull(page);
  await button(page, /^Point.*1,370$/).waitFor();

  await button(page, 'Copy Address').tap();
  await page.getByText('Copied wallet address!').waitFor();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^0x[0-9a-f]{40}$/);

  // What the fan has spent on another page shows when they are back.
  const reads = async () =>
    (await sandbox.requests()).filter(({ path }) => path === '/bff/v3/point').length;
  // Taken before leaving, so that coming back must add one read: with 2 before, the poll waits for
  // 3.
  const before = await reads();
  await button(page, 'My account').tap();
  await page.getByText('fan@tavio.test').waitFor();
  await page.keyboard.press('Escape');
  await expect.poll(reads).toBe(before + 1);

  const version = page.getByText(/^App version/);
  // Nine taps open nothing, and the tenth brings the dialog.
  for (let taps = 0; taps < 9; taps++) await version.tap();
  expect(await page.getByRole('dialog').count()).toBe(0);
  await version.tap();
  await page.getByRole('dialog', { name: 'App version Information' }).waitFor();
  await button(page, 'Confirm').tap();
});

test('whoever signs in after somebody else finds nothing of theirs', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/activity' });
  // The fan's data must really have been loaded, or its absence later would prove nothing.
  await page.getByText('tidelantern').first().waitFor();
  await page.evaluate(() => window.phone.open('SearchProfileScreen'));
  await page.getByRole('textbox').fill('mosslamp');
  await button(page, 'mosslamp').tap();
  await page.getByRole('heading', { name: 'mosslamp' }).waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://collect/vossel/spin'));
  await page
    .getByText(/Spin Ticket/)
    .first()
    .waitFor();

  await page.evaluate(() => window.phone.open('MyPage'));
  await button(page, 'Sign Out').tap();
  const dialog = page.getByRole('dialog', { name: 'Do you want to sign out?' });
  await dialog.waitFor();
  // The question waits for the fan to come back to its page.
  await page.evaluate(() => window.phone.openLink('tavio://vellora/news/feeds'));
  await dialog.waitFor({ state: 'hidden' });
  await button(page, 'Go back').last().tap();
  await dialog.waitFor();
  // Escape does not answer the question: Cancel is still there to be tapped.
  await page.keyboard.press('Escape');
  await dialog.getByRole('button', { name: 'Cancel' }).tap();
  await dialog.waitFor({ state: 'detached' });
  await button(page, 'Sign Out').tap();
  await dialog.getByRole('button', { name: 'Sign out' }).tap();
  await landing(page).waitFor();
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  expect(kept).not.toMatch(/mosslamp|tidelantern|fan@tavio/);

  await logIn(page, sandbox, 'collector@tavio.test');
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  const seen: string[] = [];
  // A text that should be missing cannot be waited for, so each page gets a fixed time to load
  // before its visible text is kept.
  for (const link of ['activity', 'collect/vossel', 'collect/vossel/spin', 'solvane', 'my']) {
    await page.evaluate((to) => window.phone.openLink(`tavio://${to}`), link);
    await page.waitForTimeout(1_500);
    seen.push(await page.locator('body').innerText());
  }
  // Shows that the activity of the new user did load. An empty page would pass the next check too.
  expect(seen[0]).toContain('cardfox');
  expect(seen.join('\n')).not.toContain('tidelantern');
  await page.evaluate(() => window.phone.open('SearchProfileScreen'));
  // Once the field is there the page has been drawn, and a count of 0 means something.
  await page.getByRole('textbox').last().waitFor();
  expect(await page.getByText('Recent Searches').count()).toBe(0);
});
