/*
 * Drives the feed of today's posts in a browser and compares three things: what is on the page,
 * which requests reached the sandbox, and which events were logged. Each test opens the app as the
 * same fan and waits for the first post before it acts, so later counts start from a list that has
 * loaded. The tests cover paging, filters, a refused request, blurred photos and the mission to
 * post. Most expectations are polled, because requests and events follow a press with some delay.
 */
import type { Page } from 'playwright-core';
import { expect, test } from '../harness';
import { beginMissions, openMission } from '../harness/missions';
import { SLOWNESS } from '../harness/slowDown';

const FEED = '/bff/v3/mimoras';
const asFan = { as: 'fan@tavio.test', link: 'tavio://mimora' };

const posts = (page: Page) => page.getByRole('article');
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a fan reads the posts of today on to the last, and opens one of the best', async ({
  page,
  open,
  sandbox,
}) => {
  // Keeps requests for exactly this path, so that anything deeper under the feed doesn't add to
  // the count.
  const asked = async (path = FEED) =>
    (await sandbox.requests(path)).filter((request) => request.path === path);
  await open(asFan);
  await posts(page).first().waitFor();
  // One page is enough to begin with; the others have to wait for the fan to scroll.
  expect(await asked()).toHaveLength(1);

  // The wheel turns whatever lies under the pointer, so the pointer must be over the list first.
  await page.mouse.move(195, 600);
  await expect
    .poll(
      async () => {
        await page.mouse.wheel(0, 3000);
        return (await asked()).length;
      },
      { timeout: 30_000 * SLOWNESS },
    )
    .toBe(4);
  // Only an empty page ends the list.
  const cursors = (await asked()).map(({ query }) => query.fromPostId as string | undefined);
  expect(cursors[0]).toBeUndefined();
  // Four different values, the undefined of the first request among them, mean that no page was
  // asked for twice.
  expect(new Set(cursors).size).toBe(4);

  // Far more than the list's height, so it ends at the top, where the best posts are.
  await page.mouse.wheel(0, -50_000);
  // The label begins with the rank. The anchor and the comma keep 13 or 30 from matching.
  await page.getByRole('button', { name: /^3, / }).click();
  await expect
    .poll(() => sandbox.logged('CLICK_MIMORA_POST'))
    .toMatchObject([{ from: 'best_carousel', rank: 3 }]);
});

test('the posts follow what a fan chooses, with one request each time', async ({
  page,
  open,
  sandbox,
}) => {
  /** How often a list was begun, and how the last one was. */
  const lastAsked = async () => {
    // Requests with fromPostId read on in a list that has begun, so they are left out.
    const asked = (await sandbox.requests(FEED)).filter(
      ({ path, query }) => path === FEED && !('fromPostId' in query),
    );
    // There must have been a request already, or at(-1) is undefined and this throws.
    return { count: asked.length, ...asked.at(-1)!.query };
  };
  await open(asFan);
  await posts(page).first().waitFor();

  await button(page, 'Artist').click();
  await page.getByRole('checkbox', { name: 'Senoa' }).click();
  await page.getByRole('checkbox', { name: 'Mireth' }).click();
  await button(page, 'Apply').click();
  await button(page, 'Senoa +1').waitFor();
  // Opening the screen was the first request and Apply is the second, so ticking the two boxes
  // asked for nothing by itself.
  await expect.poll(lastAsked).toMatchObject({ count: 2, 'artistMemberIds[]': '13' });

  await button(page, 'Newest').click();
  await page.getByRole('radio', { name: 'Oldest' }).click();
  // The seek direction turns together with the order: oldest first reads on after an id, not
  // before it.
  const oldest = { count: 3, sort: 'asc', sortBy: 'id', seekDirection: 'after_than' };
  await expect.poll(lastAsked).toMatchObject(oldest);

  await button(page, 'Official photos').click();
  await expect.poll(lastAsked).toMatchObject({ count: 4, 'inTagIds[]': '22' });
  // Nobody has made an official photo, so there is nothing to ask for.
  await page.getByRole('switch', { name: 'Original Contents' }).click();
  await posts(page).first().waitFor({ state: 'detached' });
  await page.getByText("There's no Mimora").waitFor();
  // Still the four from before: the empty list was shown without asking the server.
  expect((await lastAsked()).count).toBe(4);
  // The first two entries come from opening the screen, the other two from the filter and the
  // switch. An array must match in length as well, so choosing artists or the order adds nothing
  // here.
  await expect
    .poll(() => sandbox.logged(/^APPLY_MIMORA/))
    .toMatchObject([
      { event: 'APPLY_MIMORA_TYPE_FILTER', types: [] },
      { event: 'APPLY_MIMORA_SOURCE_FILTER', status: 'off' },
      { event: 'APPLY_MIMORA_TYPE_FILTER', types: ['official'] },
      { event: 'APPLY_MIMORA_SOURCE_FILTER', status: 'on' },
    ]);

  // What was chosen for one artist is never asked of another.
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/mimora'));
  // The list before was empty, so a post that shows now belongs to the new artist.
  await posts(page).first().waitFor();
  const ofOndrel = await lastAsked();
  expect(ofOndrel).toMatchObject({ count: 5, artistId: 'ondrel', sort: 'desc' });
  // toMatchObject passes over keys it wasn't given, so the missing filter needs a check of its
  // own.
  expect(Object.keys(ofOndrel)).not.toContain('artistMemberIds[]');
  // The button has its plain name again instead of "Senoa +1".
  await button(page, 'Artist').waitFor();
  // Skips the four entries checked above. The switch was on, so its going back to off is logged
  // too.
  await expect
    .poll(async () => (await sandbox.logged(/^APPLY_MIMORA/)).slice(4))
    .toMatchObject([
      { event: 'APPLY_MIMORA_TYPE_FILTER', types: [], artist: 'ondrel' },
      { event: 'APPLY_MIMORA_SOURCE_FILTER', status: 'off' },
    ]);
  // Also when nothing had been chosen.
  await page.evaluate(() => window.phone.openLink('tavio://vellora/mimora'));
  // Six entries are accounted for by now. The switch was off already, and just the type filter is
  // logged.
  await expect
    .poll(async () => (await sandbox.logged(/^APPLY_MIMORA/)).slice(6))
    .toMatchObject([{ event: 'APPLY_MIMORA_TYPE_FILTER', types: [], artist: 'vellora' }]);
});

test('a choice whose posts can’t be read can be taken back', async ({ page, open, sandbox }) => {
  await open(asFan);
  await posts(page).first().waitFor();
  // Refuses the list itself and leaves deeper paths alone, because of exact.
  await sandbox.fault({ path: FEED, exact: true, status: 400 });
  await button(page, 'Fan art').click();
  await page.getByText('A temporary problem').waitFor();
  // The posts of the earlier choice must not stay under the error.
  expect(await posts(page).count()).toBe(0);
  // The fault has to end before Clear is pressed, as that asks for the list again.
  await sandbox.endFaults();
  await button(page, 'Clear').click();
  await posts(page).first().waitFor();
});

test('hidden and reported photos can’t be made out', async ({ page, open }) => {
  await open(asFan);
  await posts(page).first().waitFor();
  await page.mouse.move(195, 600);
  const blurred = page.locator('img[style*="blur("]');
  await expect
    .poll(async () => {
      // Scrolls a little further on each poll, since the first blurred photo may lie well below
      // the window.
      await page.mouse.wheel(0, 500);
      return blurred.count();
    })
    .toBeGreaterThan(0);
});

test('the mission to post shows its way once, and lasts until it is done', async ({
  page,
  open,
  sandbox,
}) => {
  const hint = page.getByRole('tooltip').getByText('Upload');
  await beginMissions(sandbox, { done: 6 });
  // The tab is there already when the mission begins.
  await open(asFan);
  await posts(page).first().waitFor();
  // Leaves the feed, so that the mission has to lead back to a tab which was opened before.
  await page.evaluate(() => window.phone.openLink('tavio://start'));
  await openMission(page, '107 Mimora');
  await hint.waitFor();

  // Opening the photo picker and cancelling it is enough to remove the hint, though nothing was
  // posted.
  await page.getByRole('button', { name: 'Upload Mimora' }).click();
  await page.getByRole('dialog', { name: 'Photos' }).getByText('Cancel').click();
  await hint.waitFor({ state: 'detached' });
  // Three views in this order: the one by the plain link has no type, the later two have "start".
  await expect
    .poll(async () => (await sandbox.logged('VIEW_MIMORA')).map(({ type }) => type))
    .toEqual([undefined, 'start', 'start']);
});
