import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const USERS = '/bff/v3/users/me';
const FAN = 'fan@tavio.test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Leads the fan to an artist's shop, and back. */
async function visitShopOf(page: Page, artist: string) {
  await page.evaluate((of) => window.phone.openLink(`tavio://${of}/shop`), artist);
  await page.getByRole('heading', { name: 'Shop' }).waitFor();
  await page.evaluate(() => window.phone.back());
}

interface Action {
  /** The page, the request that tells the server, and how the fan causes it. */
  on: Parameters<typeof window.phone.open>;
  asks: string;
  act: (page: Page) => Promise<void>;
}

const actions: Record<string, Action> = {
  'a bio': {
    on: ['EditIntroductionScreen'],
    asks: `${USERS}/status-message`,
    act: async (page) => {
      await page.getByRole('textbox').fill('At the front');
      await button(page, 'Save').click();
    },
  },
  'the way back to the default picture': {
    on: ['EditUserProfileScreen'],
    asks: `${USERS}/profile`,
    act: async (page) => {
      await button(page, 'Change Image').click();
      await button(page, 'Set Default Image').click();
    },
  },
  'what others may see': {
    on: ['ProfilePrivacySettingScreen'],
    asks: `${USERS}/profile-visibility`,
    act: (page) => page.getByRole('switch', { name: 'Private Overview' }).click(),
  },
  'a main badge': {
    on: ['MyBadgeDetailScreen', { id: 501 }],
    asks: '/bff/v4/pinned-badges/count',
    act: (page) => button(page, 'Set as Main badge').click(),
  },
};

test.for(Object.entries(actions))(
  '%s counts for the artist of the page, whomever a link has selected meanwhile',
  async ([, { on, asks, act }], { page, open, sandbox }) => {
    await open({ as: FAN, link: 'tavio://vellora' });
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await page.evaluate((of) => window.phone.open(...of), on);
    await button(page, 'Go back').last().waitFor();
    await visitShopOf(page, 'ondrel');
    await act(page);
    const told = async () =>
      (await sandbox.requests(asks)).map(({ query, body }) => ({ ...query, ...(body as object) }));
    await expect.poll(told).toMatchObject([{ artistId: 'vellora' }]);
  },
);

test('a page keeps its artist when a link overtakes another, and when one opens no page of the app', async ({
  page,
  open,
  sandbox,
}) => {
  const { on, asks, act } = actions['what others may see']!;
  await open({ as: FAN, link: 'tavio://vellora' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.evaluate((of) => window.phone.open(...of), on);
  await button(page, 'Go back').last().waitFor();
  // A notification may bring two links.
  await page.evaluate(() => {
    window.phone.openLink('tavio://ondrel/news/feeds');
    window.phone.openLink('tavio://ondrel/shop');
  });
  await page.getByRole('heading', { name: 'Shop' }).waitFor();
  await page.evaluate(() => window.phone.back());
  await act(page);
  await expect.poll(() => sandbox.requests(asks)).toMatchObject([{ status: 200 }]);
  const website = page.context().waitForEvent('page');
  await page.evaluate(() =>
    window.phone.openLink('tavio://ondrel/webview?url=https%3A%2F%2Fexample.test'),
  );
  await website;
  await act(page);
  const artists = async () =>
    (await sandbox.requests(asks)).map(({ query, body }) => ({ ...query, ...(body as object) }));
  await expect.poll(artists).toMatchObject([{ artistId: 'vellora' }, { artistId: 'vellora' }]);
});

test('what a fan has begun to write stays while a link shows an artist who can’t be read', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link: 'tavio://vellora' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.evaluate(() => window.phone.open('EditIntroductionScreen'));
  await page.getByRole('textbox').fill('At the front');
  const PROFILE = '/bff/v3/users/1001';
  await sandbox.fault({ path: PROFILE, status: 400 });
  await visitShopOf(page, 'ondrel');
  expect(await page.getByRole('textbox').inputValue()).toBe('At the front');
  const reads = (await sandbox.requests(PROFILE)).map(({ query }) => query.artistId);
  expect(reads).toEqual(['vellora']);
});

test('a page that can’t be shown leaves the app to the artist of the page below', async ({
  page,
  open,
}) => {
  await open({ as: FAN, link: 'tavio://vellora' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.evaluate(() => window.phone.open('ProfilePrivacySettingScreen'));
  await page.getByRole('switch').first().waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/solvane/detail?solvaneId=99999'));
  await button(page, 'Go back').last().waitFor();
  await page
    .getByText(/try again/i)
    .last()
    .waitFor();
  await page.evaluate(() => window.phone.back());
  await page.getByRole('switch').first().waitFor();
  await page.evaluate(() => window.phone.back());
  await page.getByRole('button', { name: 'vellora' }).first().click({ trial: true });
});

test('an artist whom the fan has left doesn’t come back', async ({ page, open }) => {
  await open({ as: FAN, link: 'tavio://ondrel/my' });
  await page.evaluate(() => window.phone.open('ArtistFollow'));
  await button(page, 'Ondrel Following').click();
  await button(page, 'Unfollow').click();
  await button(page, 'Ondrel Follow').waitFor();
  // The picture of the artist who takes over.
  await page.getByRole('img', { name: 'vellora' }).waitFor();
  await page.evaluate(() => window.phone.back());
  await page.getByText('Sign Out').click({ trial: true });
  await page.evaluate(() => window.phone.back());
  await page.getByRole('button', { name: 'vellora' }).first().click({ trial: true });
});

test('what a page reads again when the fan comes back is its own artist’s', async ({
  page,
  open,
  sandbox,
}) => {
  const POINTS = '/bff/v3/point';
  await open({ as: FAN, link: 'tavio://vellora/collect/vossel/spin' });
  const spin = page.getByText('Select an Vossel you want to Spin');
  await spin.waitFor();
  // From the second visit on, the page has its script at once.
  await page.evaluate(() => window.phone.back());
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://vellora/collect/vossel/spin'));
  await spin.waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/shop'));
  await page.getByRole('heading', { name: 'Shop' }).waitFor();
  const countReads = async () =>
    (await sandbox.requests(POINTS)).filter(({ query }) => query.artistId === 'vellora').length;
  const before = await countReads();
  await page.evaluate(() => window.phone.back());
  await expect.poll(countReads).toBeGreaterThan(before);
});

test('a link to the page that is open gives it to another artist', async ({ page, open }) => {
  // The fan is a member of Vellora, who has no smaller plan to offer them.
  const smallest = page.getByRole('radio', { name: '1 Member' });
  await open({ as: FAN, link: 'tavio://vellora/live/membership' });
  await page.getByText('Currently Plan').waitFor();
  expect(await smallest.count()).toBe(0);
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/live/membership'));
  await smallest.waitFor();
  await visitShopOf(page, 'vellora');
  await smallest.waitFor();
});

test.for([
  ['broadcast', 'live', /Tea before rehearsal/, 'ondrel', 'vellora', `${USERS}/ban-status`],
  ['album', 'collect/melodex', /^Mirage/, 'vellora', 'ondrel', '/bff/v3/albums/vellora-mirage'],
] as const)(
  'a late %s stays away from another artist’s page',
  async ([, tab, name, artist, other, asks], { page, open, sandbox }) => {
    await open({ as: FAN, link: `tavio://${artist}/${tab}` });
    await sandbox.fault({ path: asks, delayMs: 2000 });
    await page.getByRole('button', { name }).click();
    await page.evaluate((link) => window.phone.openLink(link), `tavio://${other}/${tab}`);
    await expect.poll(() => sandbox.requests(asks)).toMatchObject([{ status: 200 }]);
    await page.waitForTimeout(1000);
    // No page lies above the tabs.
    await page.getByRole('tab', { name: 'Home' }).click({ trial: true, timeout: 3000 });
  },
);
