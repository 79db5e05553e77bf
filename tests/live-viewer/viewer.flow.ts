/*
 * Walks through whole visits to a broadcast: entering by link, writing, being banned, the survey
 * at the end, joining a channel, and what happens when other pages lie above the viewer. A test
 * opens the app as some user, drives it with clicks and with `window.phone`, and changes the
 * broadcast through the sandbox. Whether the viewer is still there is mostly read from its video
 * element, and whether it has left the stack of pages from a step back that reaches the tab bar.
 * Tests that fake the clock install it before they open the app, so that the page's timers run on
 * it from the start.
 */
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';
import { SLOWNESS } from '../harness/slowDown';

const CASWENS = 501;
const TEVRINS = 502;
const link = (session: number) => `tavio://ondrel/live/live-viewer?liveSessionId=${session}`;
const MEMBER = 'live@tavio.test';

const openLink = (page: Page, address: string) =>
  page.evaluate((target) => window.phone.openLink(target), address);
const field = (page: Page) => page.getByPlaceholder('Enter chat message');
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tabBar = (page: Page) => page.getByRole('tablist');
const toast = (page: Page) => page.getByRole('status').last();
const film = (page: Page) => page.locator('video');
/**
 * Returns a polling assertion that is not yet complete: the caller adds the matcher and awaits it,
 * as in `plays(page).toBeGreaterThan(0)`.
 */
const plays = (page: Page) =>
  expect.poll(() => film(page).evaluate((video: HTMLVideoElement) => video.currentTime));
const silence = ({ control }: TestSandbox) => control('POST', 'chat', { silent: true });

test('a fan writes, is liked by the member, leaves and comes back', async ({
  open,
  page,
  sandbox,
}) => {
  await silence(sandbox);
  await open({ as: MEMBER, link: link(CASWENS) });
  await plays(page).toBeGreaterThan(0);
  await field(page).fill('Sing something for us');
  await field(page).press('Enter');
  await page.getByText('Sing something for us').waitFor();

  await sandbox.control('POST', 'chat', { like: MEMBER });
  await button(page, 'Show the like').click();
  // A second tap on the heart leaves the chat where it is.
  await page.mouse.click(195, 400);
  await page.waitForTimeout(300);
  // A trial waits until the field could be clicked, without clicking it. It fails when something
  // covers the field, which shows that the second tap opened nothing over the chat.
  await field(page).click({ trial: true, timeout: 1000 * SLOWNESS });
  await page.getByText(/^Caswen likes .+'s chat$/).waitFor();
  await page.getByRole('button', { name: 'The message Caswen liked' }).click();
  // One is the line in the chat, the other its entry in the list of liked messages.
  await expect.poll(() => page.getByText('Sing something for us').count()).toBe(2);
  await button(page, 'Close').first().click();

  // A click fails when two buttons match, so a single Close must be left by now.
  await button(page, 'Close').click();
  await film(page).waitFor({ state: 'detached' });
  // Said while nobody watches, so that its presence after the return shows that the chat has
  // caught up.
  await sandbox.control('POST', 'chat', { say: 'Where did you go?' });
  await page.getByRole('tab', { name: 'Room' }).click();
  // Holds the answer back for 1.5 seconds, or the progress bar might be gone before it could be
  // seen.
  await sandbox.fault({ path: '/bff/v3/users/me/ban-status', delayMs: 1500 });
  await page.getByText('Tea before rehearsal').click();
  await page.getByRole('progressbar').waitFor();
  await plays(page).toBeGreaterThan(0);
  await page.getByText('Sing something for us').waitFor();
  await page.getByText('Where did you go?').waitFor();

  await sandbox.control('POST', 'broadcast', { session: CASWENS, end: true });
  await button(page, 'Satisfied').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await button(page, 'Close').last().click();
  await page.getByText('In the car, nobody knows where to').waitFor();
  // `count` does not wait, so the line before first makes sure that the page has its content.
  expect(await page.getByText('Tea before rehearsal').count()).toBe(0);
});

test('without a network the viewer says so until it is back', async ({ open, page, sandbox }) => {
  await silence(sandbox);
  await page.clock.install();
  await open({ as: MEMBER, link: link(CASWENS) });
  await field(page).waitFor();
  await page.context().setOffline(true);
  const message = 'Please check your network connection.';
  await expect.poll(() => toast(page).textContent()).toBe(message);
  // The composer's own toast takes its place, and leaves.
  await field(page).fill('In the tunnel');
  await field(page).press('Enter');
  // Moves the faked clock on by 3.5 seconds and fires the timers due in that time, among them the
  // one that removes the composer's toast.
  await page.clock.runFor(3500);
  // Both toasts carry the same words, so what is checked is that the viewer's own one is still
  // there after the other has left.
  expect(await toast(page).textContent()).toBe(message);

  await sandbox.control('POST', 'chat', { say: 'Still there?' });
  await page.context().setOffline(false);
  // `toast` takes the last status element, so it counts as detached once there is none at all.
  await toast(page).waitFor({ state: 'detached' });
  await page.getByText('Still there?').waitFor();
});

test('a banned fan leaves the broadcast, also from a page above it', async ({
  open,
  page,
  sandbox,
}) => {
  await silence(sandbox);
  await open({ as: MEMBER, link: link(CASWENS) });
  await field(page).waitFor();
  await openLink(page, 'tavio://ondrel/shop');
  const shop = page.getByRole('heading', { name: 'Shop' });
  await shop.waitFor();
  await sandbox.control('POST', 'chat', { ban: MEMBER, until: '2031-05-06T07:08:00Z' });
  // Just the date is compared. At 07:08 UTC it is May 6 in every zone from UTC-7 eastwards.
  await expect.poll(() => toast(page).textContent()).toContain('Restriction lifted: 2031.05.06');
  await film(page).waitFor({ state: 'detached' });
  // The viewer has to go from underneath without taking the shop with it.
  expect(await shop.isVisible()).toBe(true);
  // A single step back reaches the tab bar, so no empty viewer was left in between.
  await page.evaluate(() => window.phone.back());
  await tabBar(page).waitFor();
  await expect.poll(() => sandbox.logged('BAN_LIVE_CHAT')).toMatchObject([{ type: 'onair' }]);
});

test('at the end a fan is asked once how it was', async ({ open, page, sandbox }) => {
  await silence(sandbox);
  await open({ as: MEMBER, link: link(CASWENS) });
  await plays(page).toBeGreaterThan(0);
  // Of a shared screen nothing may lie beside the phone.
  await sandbox.control('POST', 'broadcast', { session: CASWENS, show: 'screen' });
  // `contain` fits the whole picture into its box, where `cover` would cut off its edges.
  await expect.poll(() => film(page).evaluate(({ style }) => style.objectFit)).toBe('contain');
  expect((await film(page).boundingBox())!.width).toBe(390);

  await sandbox.control('POST', 'broadcast', { session: CASWENS, end: true });
  await page.getByText('Live stream ended').waitFor();
  await button(page, 'Dissatisfied').click();
  await expect.poll(() => toast(page).textContent()).toBe('Thank you for your valuable feedback');
  // The event says "unsatisfied" where the button says "Dissatisfied".
  await expect
    .poll(() => sandbox.logged('CLICK_LIVE_SURVEY_CHOICE'))
    .toMatchObject([{ kind: 'end', type: 'unsatisfied', live_id: CASWENS, member: 'Caswen' }]);

  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await button(page, 'Close').last().click();
  await tabBar(page).waitFor();
  await openLink(page, link(CASWENS));
  await page.getByText('Live stream ended').waitFor();
  // A dialog that is not wanted might come late, and `count` looks just once, so it gets half a
  // second to show up.
  await page.waitForTimeout(500);
  expect(await page.getByRole('dialog').count()).toBe(0);
});

test('whoever leaves after five minutes is asked too, on the page that they return to', async ({
  open,
  page,
  sandbox,
}) => {
  await page.clock.install();
  await open({ as: MEMBER, link: link(CASWENS) });
  await field(page).waitFor();
  // Jumps 300,000 milliseconds ahead, which is five minutes, without waiting for them.
  await page.clock.fastForward(300_000);
  await button(page, 'Close').click();
  await button(page, 'Satisfied').waitFor();
  await film(page).waitFor({ state: 'detached' });
  // The kind is "churn" here because the fan left, against "end" when the broadcast itself was
  // over.
  await expect
    .poll(() => sandbox.logged('VIEW_LIVE_SURVEY'))
    .toMatchObject([{ kind: 'churn', is_subscribed: true }]);
});

// The first two entries of a row fill the title, and the third is the type expected in the log.
test.for([
  ['fan@tavio.test', 'Subscribe to Ondrel Membership', 'purchase'],
  ['mate@tavio.test', 'Upgrade Ondrel Membership', 'upgrade'],
] as const)(
  '%s is shown what leads into the chat: %s',
  async ([as, offer, type], { open, page, sandbox }) => {
    await open({ as, link: link(TEVRINS) });
    await button(page, 'Close').first().waitFor();
    // Searched inside the dialog, since the viewer has a Close button too.
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    // For these two users it is a button that leads to an offer, not a field to write in.
    await button(page, 'Enter chat message').click();
    await button(page, offer).click();
    await film(page).waitFor({ state: 'detached' });
    await expect.poll(() => sandbox.logged('CLICK_LIVE_MODAL')).toMatchObject([{ type }]);
    // The viewer made way for the offer, so one step back leads to the tab bar and not to the
    // broadcast.
    await page.evaluate(() => window.phone.back());
    await tabBar(page).waitFor();
  },
);

test('a fan with a free slot joins from the broadcast, and is led to the Room tab', async ({
  open,
  page,
}) => {
  await open({ as: MEMBER, link: link(TEVRINS) });
  await button(page, 'Join Tevrin Channel').click();
  await expect.poll(() => toast(page).textContent()).toBe('Joined Tevrin Channel!');
  await expect.poll(() => tabBar(page).count()).toBe(1);
  expect(await page.getByRole('tab', { selected: true }).textContent()).toContain('Room');
  // Enters again to show that joining has opened the chat: the field now takes text.
  await openLink(page, link(TEVRINS));
  await field(page).fill('Here I am');
  await field(page).press('Enter');
  await page.getByText('Here I am').waitFor();
});

test('a page above the viewer leaves it as it is, and another broadcast takes its place', async ({
  open,
  page,
}) => {
  await open({ as: 'fan@tavio.test', link: link(CASWENS) });
  await button(page, 'Subscribe to Ondrel Membership').waitFor();
  await openLink(page, 'tavio://vellora/shop');
  await page.getByRole('heading', { name: 'Shop' }).waitFor();
  await page.evaluate(() => window.phone.back());
  // A trial presses nothing. It shows that the viewer came back with the same offer and that
  // nothing covers it.
  await button(page, 'Subscribe to Ondrel Membership').click({ trial: true });

  await openLink(page, 'tavio://ondrel/shop');
  await page.getByRole('heading', { name: 'Shop' }).waitFor();
  await openLink(page, link(TEVRINS));
  // The name need only be in the document, so it may be hidden at this moment.
  await page.getByText('Tevrin', { exact: true }).waitFor({ state: 'attached' });
  // Two films would mean that the first broadcast still runs beneath the second.
  await expect.poll(() => film(page).count()).toBe(1);
  await button(page, 'Close').first().click();
  await page.evaluate(() => window.phone.back());
  await tabBar(page).waitFor();
});

test('a broadcast is silent while a page above it is to be heard', async ({ open, page }) => {
  // A replay above the viewer adds a video of its own, so the first in the document is taken,
  // which is the broadcast.
  const volume = () =>
    film(page)
      .first()
      .evaluate((video: HTMLVideoElement) => video.volume);
  const back = () => page.evaluate(() => window.phone.back());
  await open({ as: 'fan@tavio.test', link: link(CASWENS) });
  await film(page).waitFor();

  await openLink(page, 'tavio://vellora/live/video-viewer?liveVideoId=303');
  await page.getByText('Membership Exclusive Content').waitFor();
  // This replay shows a notice for members in place of a film, so there is nothing to be heard and
  // the broadcast keeps its sound.
  expect(await volume()).toBe(1);
  await back();
  await openLink(page, 'tavio://vellora/live/video-viewer?liveVideoId=304');
  await expect.poll(volume).toBe(0);
  // The replay rests behind another page.
  await openLink(page, 'tavio://vellora/shop');
  await expect.poll(volume).toBe(1);
  await back();
  await expect.poll(volume).toBe(0);
  await back();
  await expect.poll(volume).toBe(1);

  await page.evaluate(() => window.phone.open('SolvaneDescription', { solvaneId: 501 }));
  // The broadcast falls silent once something plays, so the button has to be pressed first.
  await button(page, 'Play').click();
  await expect.poll(volume).toBe(0);
  await back();
  await expect.poll(volume).toBe(1);

  await openLink(page, 'tavio://vellora/live/post-detail?postId=8033');
  await button(page, 'Unmute').click();
  await expect.poll(volume).toBe(0);
  await button(page, '2 / 3').click();
  await button(page, 'Save').waitFor();
  // Polling would pass at once on the old value. After half a second, a sound that returned by
  // mistake when the picture opened would show.
  await page.waitForTimeout(500);
  expect(await volume()).toBe(0);
  // Two steps back: the first closes the picture, the second leaves the post.
  await back();
  await back();
  await expect.poll(volume).toBe(1);
});

test('the keyboard may change the height of the page, and goes when the phone is turned', async ({
  open,
  page,
  sandbox,
}) => {
  await silence(sandbox);
  await open({ as: MEMBER, link: link(CASWENS) });
  await field(page).click();
  const isFocused = () => field(page).evaluate((input) => input === document.activeElement);
  // The width stays the same and just the height shrinks, as when a keyboard opens. The field has
  // to keep its focus, or the keyboard would close again at once.
  await page.setViewportSize({ width: 390, height: 500 });
  await page.waitForTimeout(300);
  expect(await isFocused()).toBe(true);
  // Now the width changes as well, which is what a turned phone looks like.
  await page.setViewportSize({ width: 844, height: 390 });
  await expect.poll(isFocused).toBe(false);
});
