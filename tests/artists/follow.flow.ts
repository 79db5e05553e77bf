import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';
import { hear } from '../harness/hear';

const artist = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const welcome = (page: Page) => page.getByRole('dialog', { name: 'Thanks for following' });
const unfollowing = (page: Page) => page.getByRole('dialog', { name: 'Unfollow this artist?' });

async function openFollowPage(page: Page) {
  await page.getByRole('button', { name: 'vellora' }).click();
  await page.getByRole('button', { name: 'Manage Following List' }).click();
}

async function unfollow(page: Page, name: string) {
  await artist(page, `${name} Following`).click();
  await unfollowing(page).getByRole('button', { name: 'Unfollow' }).click();
}

const logged = async (sandbox: TestSandbox) =>
  (await sandbox.events('product-analytics')).flatMap(({ operation, body }) =>
    operation === 'track' ? [(body as { name: string }).name] : [],
  );

/** How often the user has been read since the last follow. */
async function readsAfterFollow(sandbox: TestSandbox) {
  const paths = (await sandbox.requests('/bff/v3')).map(({ path }) => path);
  const followed = paths.findLastIndex((path) => path.endsWith('/follow'));
  return paths.slice(followed).filter((path) => path === '/bff/v3/users/me').length;
}

test('a first follow brings a card; a membership keeps its artist', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test' });
  await openFollowPage(page);
  await artist(page, 'Pyxane Follow').dblclick();
  await welcome(page).getByRole('img', { name: '101D' }).waitFor();
  expect(await sandbox.requests('/bff/v3/artists/pyxane/follow')).toHaveLength(1);
  await welcome(page).getByRole('button').click();
  await welcome(page).waitFor({ state: 'detached' });

  await unfollow(page, 'Vellora');
  await hear(page, 'Unable to unfollow due to an active membership');
  expect(await sandbox.requests('/bff/v3/artists/vellora/unfollow')).toEqual([]);
  await sandbox.fault({ path: '/bff/v3/subscription', drop: true });
  await unfollow(page, 'Ondrel');
  await page.getByText('Check your internet connection').waitFor();
  await sandbox.endFaults();
  expect(await logged(sandbox)).not.toContain('CLICK_UNFOLLOW');

  // Back from an unfollow, the artist has no second card to give.
  await unfollow(page, 'Pyxane');
  await artist(page, 'Pyxane Follow').click();
  await artist(page, 'Pyxane Following').waitFor();
  expect(await sandbox.requests('/bff/v3/vossel/welcome')).toHaveLength(1);

  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});

test('whoever unfollows everybody in a hurry keeps the last artist, who takes over the app', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'collector@tavio.test' });
  await openFollowPage(page);
  await artist(page, 'Ondrel Follow').click();
  await welcome(page).getByRole('button').click();

  await sandbox.fault({ path: '/bff/v3/subscription', delayMs: 1500 });
  await unfollow(page, 'Vellora');
  await unfollow(page, 'Ondrel');
  await page.getByRole('img', { name: 'ondrel' }).waitFor();
  await page.getByText('You must follow at least 1 artist!').waitFor();
  await artist(page, 'Vellora Follow').waitFor();
  expect(await sandbox.requests('/bff/v3/artists/ondrel/unfollow')).toEqual([]);
});

test('a lost answer costs no welcome card, and an unreadable user no last artist', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'collector@tavio.test' });
  await openFollowPage(page);
  await sandbox.fault({ path: '/bff/v3/artists/ondrel/follow', lose: true });
  await artist(page, 'Ondrel Follow').click();
  await welcome(page).getByRole('button').click();
  await artist(page, 'Ondrel Following').waitFor();

  // The page reads the user once more when it has let the server catch up.
  await expect.poll(() => readsAfterFollow(sandbox)).toBeGreaterThanOrEqual(2);
  await sandbox.fault({ path: '/bff/v3/users/me', exact: true, status: 404 });
  await unfollow(page, 'Ondrel');
  await expect.poll(() => logged(sandbox)).toContain('CLICK_UNFOLLOW');
  await unfollow(page, 'Vellora');
  await page.getByText('Unable to unfollow').waitFor();
  expect(await sandbox.requests('/bff/v3/artists/vellora/unfollow')).toEqual([]);
});

test('the second of two quick presses on Unfollow reaches no other artist', async ({
  page,
  open,
  sandbox,
}) => {
  await page.setViewportSize({ width: 360, height: 740 });
  await open({ as: 'fan@tavio.test' });
  await openFollowPage(page);
  await artist(page, 'Ondrel Following').click();
  await unfollowing(page).getByRole('button', { name: 'Unfollow' }).dblclick({ delay: 50 });
  await artist(page, 'Ondrel Follow').waitFor();
  const sent = (await sandbox.requests('/bff/v3/artists/')).map(({ path }) => path);
  expect(sent).toEqual(['/bff/v3/artists/ondrel/unfollow']);
});
