/*
 * Opens the profiles of three other fans who show everything, nothing, or just their history. Each
 * test waits for something the page must show before it checks what must be absent, since an
 * unfinished page would lack it too. What the app asked is judged as well: askedAbout gathers the
 * requests that name a fan in the path or the query, each as status and path.
 */
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';

const ids = { paperwhale: 1010, mosslamp: 1013, velvetradio: 1016 };
/**
 * The headings of the parts that can be hidden. They are expected together for the open profile
 * and are all absent from the one with just a history.
 */
const SECTIONS = ['Bookmark Vossel', 'Overview', 'Joined Channels', 'Badges', 'Ranking'];

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * The id is handed over as an argument, because the function runs in the page and can't see the
 * test's variables.
 */
const openProfile = (page: Page, userId: number) =>
  page.evaluate((id) => window.phone.open('OtherUserProfileScreen', { userId: id }), userId);

/** What the app asked about a fan, and how it was answered. */
const askedAbout = async (sandbox: TestSandbox, userId: number) =>
  (await sandbox.requests())
    .filter(({ path, query }) => path.includes(`/${userId}`) || query.userId === `${userId}`)
    .map(({ path, status }) => `${status} ${path}`);

test('a fan sees what another one shows, and can send them a card', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await openProfile(page, ids.paperwhale);
  await heading(page, 'paperwhale').waitFor();
  for (const name of SECTIONS) await heading(page, name).waitFor();
  expect(await button(page, 'View more').count()).toBe(0);
  // None of these requests may be refused with a status from 400 to 499, so the app asked for
  // nothing that it isn't allowed to see.
  expect(await askedAbout(sandbox, ids.paperwhale)).not.toContainEqual(expect.stringMatching(/^4/));

  await button(page, 'Send').click();
  await expect.poll(() => sandbox.logged('CLICK_SEND')).toMatchObject([{ type: 'user' }]);
  await page.getByText('Select an Vossel').waitFor();
});

test('what somebody hides is neither shown nor asked for', async ({ page, open, sandbox }) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await openProfile(page, ids.mosslamp);
  await page.getByText('This profile is private.').waitFor();
  await button(page, 'Send').waitFor();
  expect(await button(page, 'History').count()).toBe(0);
  // The whole list is compared, so one further request for a hidden part would fail the test.
  // Sorting makes the order of the two unimportant.
  expect((await askedAbout(sandbox, ids.mosslamp)).sort()).toEqual([
    `200 /bff/v3/users/${ids.mosslamp}`,
    `200 /bff/v3/users/${ids.mosslamp}/profile-visibility`,
  ]);
});

test('a fan who shows only their history has nothing else on their page', async ({
  page,
  open,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://ondrel' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await openProfile(page, ids.velvetradio);
  await heading(page, 'VelvetRadio').waitFor();
  await button(page, 'History').waitFor();
  expect(await page.getByText('This profile is private.').count()).toBe(0);
  // The name and the History button are there by now, so a count of 0 isn't just a page still
  // loading.
  for (const name of SECTIONS) expect(await heading(page, name).count()).toBe(0);
});
