/*
 * Plays the Room tab in a browser page while the sandbox refuses, delays or withholds answers.
 * Most checks compare a snapshot of the cards' texts taken before a fault with what is shown
 * during or after it. The sandbox's list of requests tells what the app has asked for.
 */
import type { Page } from 'playwright-core';
import { fingersOn } from '../design-system/fingers';
import { expect, test } from '../harness';

const ROOMS = { as: 'fan@tavio.test', link: 'tavio://live' };
const POSTS = '/bff/v3/room-posts';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const chip = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const cards = (page: Page) => page.getByRole('button', { name: /ago$/ });
/**
 * Reads what is there without waiting, so a test has to wait for the first card before it takes a
 * snapshot.
 */
const shownPosts = (page: Page) => cards(page).allInnerTexts();

test('the tab asks for all that it shows at once', async ({ page, open, sandbox }) => {
  await open({ as: 'fan@tavio.test' });
  // Home has to be done: a browser asks for six things at once, and these would come first.
  await tab(page, 'Room').waitFor();
  let asked = 0;
  const count = async () => (await sandbox.requests()).length;
  // The old value is compared before the new one is assigned, so this holds once two polls in a
  // row see the same count, say 12 and 12. That count then marks where the tab's own requests
  // begin.
  await expect.poll(async () => asked === (asked = await count()), { interval: 1000 }).toBe(true);
  // No answer comes from here on, so a request that waited for another's answer would be missing
  // from the list.
  await sandbox.fault({ path: '/bff', hang: true });
  await tab(page, 'Room').click();
  await expect
    .poll(async () => (await sandbox.requests()).slice(asked).map(({ path }) => path))
    .toEqual(
      expect.arrayContaining([
        '/bff/v3/subscription',
        '/bff/v3/channels',
        '/bff/v3/live-sessions',
        POSTS,
      ]),
    );
});

test('the old list stays until the chosen one is there, or can not be read', async ({
  page,
  open,
  sandbox,
}) => {
  await open(ROOMS);
  await cards(page).first().waitFor();
  const all = await shownPosts(page);

  await sandbox.fault({ path: POSTS, status: 400 });
  await chip(page, 'Live Replay').click();
  await page.getByText('Failed to load. Please try again.').waitFor();
  // After the refusal the choice falls back to 'All', in keeping with the posts that are still
  // shown.
  expect(await chip(page, 'All').getAttribute('aria-pressed')).toBe('true');
  expect(await shownPosts(page)).toEqual(all);
  await sandbox.endFaults();

  await sandbox.fault({ path: POSTS, delayMs: 700 });
  await chip(page, 'Live Replay').click();
  // Within the 700 ms of delay the new chip is pressed already, while the posts are still the old
  // ones.
  expect(await chip(page, 'Live Replay').getAttribute('aria-pressed')).toBe('true');
  expect(await shownPosts(page)).toEqual(all);
  // The chip bears the same words, so the second match is awaited as the sign of the new list.
  await page.getByText('Live Replay').nth(1).waitFor();
  // The first row stands right below the chips.
  const row = (await chip(page, 'Live Replay').boundingBox())!;
  await expect
    .poll(async () => (await cards(page).first().boundingBox())!.y - row.y)
    .toBeLessThan(80);
});

test('a pull without an answer keeps what is on screen', async ({ page, open, sandbox }) => {
  await open(ROOMS);
  await cards(page).first().waitFor();
  const all = await shownPosts(page);
  const hand = await fingersOn(page);
  const pull = async () => {
    const asked = (await sandbox.requests(POSTS)).length;
    await hand.put({ x: 195, y: 300 });
    await hand.move(200, { x: 195, y: 600 });
    await hand.lift();
    // A pull has to add exactly one request for posts. Waiting then for the progress bar to go
    // makes sure that the comparison sees the list after the pull has ended.
    await expect.poll(async () => (await sandbox.requests(POSTS)).length).toBe(asked + 1);
    await page.getByRole('progressbar').waitFor({ state: 'detached' });
  };
  await sandbox.fault({ path: '/bff', status: 400 });
  await pull();
  expect(await shownPosts(page)).toEqual(all);

  await sandbox.endFaults();
  await sandbox.control('POST', 'lives', { start: 'Ilvane', title: 'Noodles at midnight' });
  await pull();
  // It is above the feed, where the fan looks.
  const title = page.getByRole('heading', { name: 'Live Now' });
  expect((await title.boundingBox())!.y).toBeGreaterThan(150);
  await page.getByText('Noodles at midnight').waitFor();
});

test('a member is asked once about notifications, and only while the tab is in front', async ({
  page,
  open,
  sandbox,
}) => {
  const question = page.getByRole('dialog', { name: 'Notifications' });
  // The first answer for the posts is held back for six seconds, which gives the fan time to go to
  // another tab before they are there.
  await sandbox.fault({ path: POSTS, delayMs: 6000, times: 1 });
  await open({ ...ROOMS, prompts: ['playback'] });
  await page.evaluate(() => window.phone.permission('notification', 'denied'));
  await tab(page, 'Mimora').click();
  await expect.poll(() => sandbox.logged('VIEW_LIVE_MAIN')).toHaveLength(1);
  expect(await question.count()).toBe(0);

  await tab(page, 'Room').click();
  // Has to be registered before the press: Playwright dismisses a browser dialog by itself if
  // nobody listens.
  page.once('dialog', (settings) => void settings.accept());
  await question.getByRole('button', { name: 'Continue' }).click();
  await question.waitFor({ state: 'detached' });

  // Denied once more, so that the permission is no reason for the question to stay away after the
  // reload.
  await page.evaluate(() => window.phone.permission('notification', 'denied'));
  await page.reload();
  await tab(page, 'Room').click();
  await cards(page).first().waitFor();
  expect(await question.count()).toBe(0);
});
