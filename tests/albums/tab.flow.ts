import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const onAlbums = { as: 'fan@tavio.test', link: 'tavio://vellora/collect/melodex' };
const ALBUMS = '/bff/v3/albums';

const album = (page: Page, name: RegExp) => page.getByRole('button', { name });
const openLink = (page: Page, link: string) =>
  page.evaluate((url) => window.phone.openLink(url), link);

test('a fan finds their albums, and opens one of which nothing is missing', async ({
  page,
  open,
  sandbox,
}) => {
  // Their phone holds the albums also when the page is loaded again before anybody has looked.
  await open({ as: 'fan@tavio.test' });
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await page.reload();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await openLink(page, onAlbums.link);
  await album(page, /Aurora, the Concert.*1 owned/s).waitFor();
  await expect.poll(() => sandbox.logged('VIEW_MELODEX_LIST')).toHaveLength(1);

  await sandbox.fault({ path: `${ALBUMS}/`, status: 500 });
  await album(page, /Mirage/).click();
  await page.getByText('Something went wrong. Please try again.').waitFor();
  await sandbox.endFaults();

  await album(page, /Mirage/).dblclick();
  await expect
    .poll(() => sandbox.logged('CLICK_MELODEX'))
    .toMatchObject([{ album_id: 'vellora-mirage' }]);
  await page.keyboard.press('Escape');
  await album(page, /Mirage/).waitFor();
});

test('an artist of whom a fan has no album shows how to get one', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onAlbums);
  await album(page, /Mirage/).waitFor();
  await openLink(page, 'tavio://ondrel/collect/melodex');
  await page.getByText("There's no Melodex yet").waitFor();
  await page.getByText('Buy now').waitFor({ state: 'detached' });

  await openLink(page, 'tavio://vellora/collect/melodex');
  await page.getByText('Buy now').click();
  await expect
    .poll(() => sandbox.logged('CLICK_MELODEX_NOW_PURCHASE_BANNER'))
    .toMatchObject([{ from: 'collected' }]);
  expect(await page.evaluate(() => window.phone.opened)).toEqual([
    'https://example.com/vellora/albums',
  ]);
});

test('albums that fail to load hide no other artist’s', async ({ page, open, sandbox }) => {
  await sandbox.fault({ path: ALBUMS, status: 400 });
  await open({ ...onAlbums, link: 'tavio://ondrel/collect/melodex' });
  await page.getByText('A temporary problem').waitFor();
  await sandbox.endFaults();
  await openLink(page, 'tavio://vellora/collect/melodex');
  await album(page, /Mirage/).waitFor();
});
