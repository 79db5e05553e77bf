/*
 * Visits the archive of kept photos as a fan: its counts and its end, a like given in the feed,
 * the names on the cards, and a reported photo. The tests work through the page and then check the
 * sandbox's requests and events. The reported photo is prepared with a direct request before the
 * page opens, so the archive loads with the report already made.
 */
import type { Page } from 'playwright-core';
import type { GetArchivedMimorasRes } from '@/domain/photoFeed/records';
import { expect, test } from '../harness';
import { SLOWNESS } from '../harness/slowDown';
import { ask, FAN, FEED } from '../photo-feed-screen/posts';

const ARCHIVED = `${FEED}/archived`;
const asFan = { as: FAN, link: 'tavio://mimora/archive' };

const cards = (page: Page) => page.getByRole('article');
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('the archive tells how much fans have kept, and goes back to the first photo', async ({
  page,
  open,
  sandbox,
}) => {
  // Requests to longer paths that begin the same way are left out, so that only pages of the list
  // are counted.
  const asked = async () =>
    (await sandbox.requests(ARCHIVED)).filter(({ path }) => path === ARCHIVED);
  await open(asFan);
  await page.getByText('1,021st Archive').waitFor();
  await button(page, 'Like').click();
  // The last two digits are left open; only the size of the count is checked.
  await page
    .getByRole('dialog')
    .getByText(/^48,2\d\d$/)
    .waitFor();
  await button(page, 'Confirm').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await expect
    .poll(async () => (await sandbox.logged(/ARCHIVE_COUNTS/)).map(({ event }) => event))
    .toEqual([
      'CLICK_MIMORA_ARCHIVE_COUNTS',
      'VIEW_MIMORA_ARCHIVE_COUNTS_BOTTOMSHEET',
      'CLICK_MIMORA_ARCHIVE_COUNTS_BOTTOMSHEET_CLOSE',
    ]);

  await page.mouse.move(195, 500);
  const first = page.getByText('957th Archive');
  // A slow machine gets more time, because many pages have to be loaded and drawn before the
  // oldest card appears.
  await expect
    .poll(
      async () => {
        await page.mouse.wheel(0, 4000);
        return first.isVisible();
      },
      { timeout: 30_000 * SLOWNESS },
    )
    .toBe(true);
  // Only an empty page ends the list.
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 4000);
      return (await asked()).map(({ query }) => query.fromArchiveNo);
    })
    .toEqual([undefined, '992', '962', '957']);
});

test('a like that is given in the feed shows in the archive', async ({ page, open, sandbox }) => {
  await open(asFan);
  const card = cards(page).first();
  await card.getByText('30', { exact: true }).waitFor();
  await card.getByRole('button').first().click();
  await button(page, 'Go back').waitFor();
  // The archive has a Like button of its own, hence the last match.
  await button(page, 'Like').last().click();
  await page.getByRole('button', { name: 'Like', pressed: true }).waitFor();
  await button(page, 'Go back').click();
  // The card behind the feed has to take over the new count: 30 becomes 31.
  await card.getByText('31', { exact: true }).waitFor();
  await expect
    .poll(() => sandbox.logged('CLICK_MIMORA_POST'))
    .toMatchObject([{ from: 'archive', artist: 'vellora' }]);
});

test('the name on a photo leads to whoever posted it, unless that is the fan', async ({
  page,
  open,
  sandbox,
}) => {
  await open(asFan);
  await cards(page).first().waitFor();
  await page.mouse.move(195, 500);
  const own = page.getByText('by tidelantern', { exact: true });
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 400);
      return own.isVisible();
    })
    .toBe(true);
  // This tap should do nothing. If it led to a profile, the check below would find two events
  // instead of one.
  await own.click();
  await cards(page).filter({ hasNot: own }).last().getByText(/^by /).click();
  await expect.poll(() => sandbox.logged('CLICK_USER_PROFILE')).toMatchObject([{ path: 'mimora' }]);
  // Neither tap on a name may count as a tap on the photo around it.
  expect(await sandbox.logged('CLICK_MIMORA_POST')).toEqual([]);
});

test('a kept photo that the fan has reported can’t be made out', async ({
  page,
  open,
  sandbox,
}) => {
  // Sorted from the newest, so the reported photo is the first card once the archive opens.
  const [latest] = await ask<GetArchivedMimorasRes>(
    sandbox,
    '/archived?artistId=vellora&limit=1&sort=desc',
  );
  const body = { reportTypeId: 1, reason: '' };
  await ask(sandbox, `/${latest!.post.id}/report`, { method: 'POST', body });
  await open(asFan);
  await cards(page).first().locator('img[style*="blur("]').waitFor();
});
