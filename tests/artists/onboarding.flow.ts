import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const artist = (page: Page, name: string) => page.getByRole('button', { name });
const welcome = (page: Page) => page.getByRole('button', { name: 'Get Welcome Vossel' });

async function follow(page: Page, name: string) {
  await artist(page, `${name} Follow`).click();
  await artist(page, `${name} Following`).waitFor();
}

test('a new fan follows artists, receives their cards and lands with the first one', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'new@tavio.test' });
  expect(await welcome(page).isDisabled()).toBe(true);
  await follow(page, 'Ondrel');

  await artist(page, 'Ondrel').click();
  await page.getByRole('button', { name: 'Unfollow' }).click();
  await page.getByText('You must follow at least 1 artist!').waitFor();
  expect(await sandbox.requests('/bff/v3/artists/ondrel/unfollow')).toEqual([]);

  await follow(page, 'Vellora');
  // A press too many does not cost the fan the sight of the cards.
  await sandbox.fault({ path: '/bff/v3/vossel/welcome', delayMs: 800, times: 1 });
  await welcome(page).click();
  await page.waitForTimeout(250);
  // On a slow machine the loading layer has come before it and takes the press.
  await welcome(page).click({ force: true });
  const cards = page
    .getByRole('dialog', { name: 'Thanks for following' })
    .getByRole('img', { name: '101D' });
  await cards.nth(1).waitFor();
  await page.getByRole('button', { name: 'Confirm' }).click();

  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'ondrel' }).waitFor();
  const [selection] = await sandbox.requests('/bff/v3/users/activity-logs');
  expect(selection?.body).toEqual({ artistId: 'ondrel' });

  await page.reload();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});

test('cards whose answer got lost are no reason to keep the fan', async ({ page, open }) => {
  await open({ as: 'new@tavio.test' });
  await follow(page, 'Vellora');
  await page.route('**/vossel/welcome', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await welcome(page).click();
  await page.waitForRequest('**/users/me');
  await page.unroute('**/vossel/welcome');
  await welcome(page).click();
  await page.getByText('Be the first to hear').waitFor();
});
