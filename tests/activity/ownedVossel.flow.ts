/*
 * Checks the card statistics on a fan's own profile, on the full page behind it and on the profile
 * of another fan. The ring, its tooltips and the group buttons are found by their accessible
 * names, so those names carry the expected figures. Requests and logged events from the sandbox
 * then show which filter was asked for, how often and for whom.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const STATISTICS = '/bff/v4/activities/my-vossels';
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const ring = (page: Page, text: string | RegExp) =>
  page.getByRole('img', { name: text, exact: true });
const tooltip = (page: Page, text: string) => page.getByRole('tooltip').filter({ hasText: text });

test('a fan’s profile shows the three largest groups of their cards, and a ring of all', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/activity' });
  // The shares fit 46 cards: Mireth 14/46 = 30.4%, Ilvane 8/46 = 17.4%, and what lies outside the
  // three largest, 16/46 = 34.8%, becomes Others.
  const members = ring(page, 'Mireth 30.4%, Ilvane 17.4%, Tovelle 17.4%, Others 34.8%');
  await members.click({ position: { x: 100, y: 30 } });
  await tooltip(page, 'Others34.8%').waitFor();

  // Choosing another group begins anew: the tooltip stays its full time.
  await button(page, 'Mireth 14').click();
  await tooltip(page, 'Mireth').waitFor();
  await page.waitForTimeout(1000);
  await button(page, 'Ilvane 8').click();
  // Mireth's tooltip had already been up for a second. A timer carried over from it would close
  // Ilvane's early, so the time is counted from the second choice and has to pass 2000 ms.
  const chosenAt = Date.now();
  await tooltip(page, 'Ilvane').waitFor();
  await page.getByRole('tooltip').waitFor({ state: 'detached' });
  expect(Date.now() - chosenAt).toBeGreaterThan(2000);

  await button(page, 'Season').click();
  await members.waitFor({ state: 'detached' });
  await button(page, 'Season').click();
  const choice = { from: 'vossel_statistics', type: 'season' };
  await expect.poll(() => sandbox.logged('CLICK_FILTER')).toMatchObject([choice, choice]);
  // Season was pressed twice and logged twice, yet just one request with that kind may have gone
  // out.
  const asked = await sandbox.requests(STATISTICS);
  expect(asked.filter(({ query }) => query.kind === 'season')).toHaveLength(1);
});

test('the full page lists every group, and keeps its filter when one can’t be read', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'collector@tavio.test', link: 'tavio://vellora/activity' });
  await ring(page, /^Ilvane/).waitFor();
  const heading = page.getByRole('heading', { name: 'My Vossel' });
  // The step to the parent keeps the search within this heading's section, as other sections may
  // have a View more too.
  await heading.locator('..').getByRole('button', { name: 'View more' }).click();
  await tooltip(page, 'Ilvane').waitFor();
  // Matches a total from 1,000 to 9,999, written with its comma.
  await page.getByText(/^\d,\d{3} items$/).waitFor();
  await button(page, /^2 Yorune/).click();
  await tooltip(page, 'Yorune').waitFor();
  await expect
    .poll(() => sandbox.logged('CLICK_VOSSEL_AMOUNT_MEMBER'))
    .toMatchObject([{ member: 'Yorune' }]);

  // Only the next statistics request fails, so On/Offline brings the alert and Class can load.
  await sandbox.fault({ path: STATISTICS, status: 400, times: 1 });
  await button(page, 'On/Offline').click();
  await page.getByRole('alert').waitFor();
  await button(page, 'Class').click();
  await button(page, /^1 First/).waitFor();
  // A count does not wait, so it is read after the First row has shown that the new filter is
  // drawn.
  expect(await page.getByRole('alert').count()).toBe(0);
});

test('another fan’s cards are counted, and lead nowhere', async ({ page, open, sandbox }) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.evaluate(() => window.phone.open('OtherUserProfileScreen', { userId: 1010 }));
  const heading = page.getByRole('heading', { name: 'My Vossel' });
  await button(page, 'On/Offline').click();
  await button(page, /^Online/).waitFor();
  // The Online row is awaited first, since a section that has not loaded would have no buttons
  // either.
  expect(await heading.locator('..').getByRole('button').count()).toBe(0);
  await expect.poll(() => sandbox.logged('CLICK_FILTER')).toMatchObject([{ view_type: 'others' }]);
  const asked = await sandbox.requests(STATISTICS);
  // The set folds repeated requests into one value, so a single request for a different user would
  // make it fail.
  expect(new Set(asked.map(({ query }) => query.userId))).toEqual(new Set(['1010']));
});
