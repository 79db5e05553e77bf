/*
 * Tests the switches that hide parts of a profile, reading all eight as one row of booleans and
 * comparing them with the rows expected to be on. The first test presses switches quickly, all at
 * once and against a failing server, and checks what was sent. The second changes a setting behind
 * the app's back and expects the screen to show the server's state, separately for each artist.
 */
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';
import { hear } from '../harness/hear';

const VISIBILITY = '/bff/v3/users/me/profile-visibility';
/**
 * The server is told what is shown, while a switch says what is hidden, so a switch that is on
 * stands for false here.
 */
const ALL_SHOWN = {
  activity: true,
  favoritedVossel: true,
  overview: true,
  connectedChannel: true,
  badge: true,
  ranking: true,
  vosselStatistics: true,
};

const flip = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });
const areHidden = (page: Page) =>
  page
    .getByRole('switch')
    .evaluateAll((all) => all.map((one) => one.getAttribute('aria-checked') === 'true'));
/**
 * hidden(2, 5) gives eight values with true at places 2 and 5, and hidden() gives eight times
 * false. Row 0 is the whole profile. The parts pressed below follow one place after their key in
 * ALL_SHOWN: favoritedVossel 2, overview 3, badge 5, ranking 6.
 */
const hidden = (...rows: number[]) => Array.from({ length: 8 }, (_, row) => rows.includes(row));
const changes = async (sandbox: TestSandbox) =>
  (await sandbox.requests(VISIBILITY)).map(({ body }) => body);

test('a fan hides parts of their profile one by one and all at once', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/activity' });
  await page.getByRole('button', { name: 'Privacy Settings' }).click();
  await flip(page, 'Private Profile').waitFor();
  expect(await areHidden(page)).toEqual(hidden());

  // The second press comes while the first one is still on its way.
  await sandbox.fault({ path: VISIBILITY, delayMs: 400 });
  await flip(page, 'Private Bookmark Vossel').click();
  await flip(page, 'Private Badges').click();
  // Both switches must be on, whichever answer comes first.
  await expect.poll(() => areHidden(page)).toEqual(hidden(2, 5));
  await page.getByText('Set to private.').first().waitFor();
  const first = { artistId: 'vellora', ...ALL_SHOWN, favoritedVossel: false };
  // Each request carries all the parts, so the second must include the first change. Otherwise it
  // would show the bookmarked cards again.
  expect(await changes(sandbox)).toEqual([first, { ...first, badge: false }]);
  await sandbox.endFaults();

  await flip(page, 'Private Profile').click();
  await expect.poll(() => areHidden(page)).toEqual(hidden(0, 1, 2, 3, 4, 5, 6, 7));
  await flip(page, 'Private Rankings').click();
  // Showing the rankings turns off row 6 and also row 0, since the profile is no longer hidden as
  // a whole.
  await expect.poll(() => areHidden(page)).toEqual(hidden(1, 2, 3, 4, 5, 7));
  await hear(page, 'Set to public.');

  await sandbox.fault({ path: VISIBILITY, status: 500 });
  await flip(page, 'Private History').click();
  await page.getByText('Failed to set to public.').waitFor();
  // After the failure the switches stand as they did before the press.
  expect(await areHidden(page)).toEqual(hidden(1, 2, 3, 4, 5, 7));
  await sandbox.endFaults();

  // The three completions belong to the bookmark, the badges and the whole profile. Neither the
  // change to public nor the failed one adds an entry.
  await expect
    .poll(() => sandbox.logged(/PRIVACY_OPTION/))
    .toMatchObject([
      { event: 'CLICK_PROFILE_PRIVACY_OPTION' },
      { event: 'VIEW_PROFILE_PRIVACY_OPTION' },
      { event: 'COMPLETE_PROFILE_PRIVACY_OPTION', type: 'pin_vossel' },
      { event: 'COMPLETE_PROFILE_PRIVACY_OPTION', type: 'badge' },
      { event: 'COMPLETE_PROFILE_PRIVACY_OPTION', type: 'total' },
    ]);
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect.poll(() => page.getByText('Only Me').count()).toBeGreaterThan(3);
});

test('the switches begin with what holds for this artist now, whatever another phone has hidden', async ({
  page,
  open,
  sandbox,
}) => {
  // Begins to listen before the app opens, as the request could otherwise be over by then. It is
  // awaited further down.
  const asked = page.waitForRequest('**/profile-visibility?*');
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora/activity' });
  await page.getByText('Front row or nothing').waitFor();
  // Borrows the app's own authorization, so the server takes the change below for the same fan's.
  const { authorization = '' } = (await asked).headers();
  const body = JSON.stringify({ artistId: 'vellora', overview: false });
  // Goes to the server directly, so the app doesn't learn of it from its own request.
  await fetch(sandbox.url + VISIBILITY, { method: 'PATCH', headers: { authorization }, body });

  // Fails once, which brings up the Refresh button pressed below.
  await sandbox.fault({ path: '/bff/v3/users/1001/profile-visibility', status: 400, times: 1 });
  // Whose switches they are is known only later, then.
  await sandbox.fault({ path: '/bff/v3/users/me', exact: true, delayMs: 500 });
  await page.evaluate(() => window.phone.openLink('tavio://ondrel'));
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.evaluate(() => window.phone.open('ProfilePrivacySettingScreen'));
  await page.getByRole('button', { name: 'Refresh' }).click();
  await flip(page, 'Private Overview').waitFor();
  // What was hidden for one artist doesn't hide anything for the other.
  expect(await areHidden(page)).toEqual(hidden());

  await page.evaluate(() => window.phone.openLink('tavio://vellora/activity'));
  await page.getByRole('button', { name: 'Privacy Settings' }).click();
  // Row 3 is the overview, hidden by the direct request and by no press in the app.
  await expect.poll(() => areHidden(page)).toEqual(hidden(3));
});
