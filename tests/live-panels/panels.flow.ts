/*
 * Checks the two panels beside the live chat: the notice of the broadcast and the list of messages
 * that the member liked. The sandbox sends a notice or a like, and the test follows the button for
 * it from marked as new to read. That mark is part of the button's accessible name, so finding a
 * button by its exact name also checks its state. `write` puts a message of the viewer into the
 * chat, which has to come before a like for that viewer.
 */
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';

const VIEWER = 'live@tavio.test';
const show = { as: VIEWER, link: 'tavio://live/live-viewer?liveSessionId=501' };

/**
 * With `exact`, "Live Stream Notice" does not match "Live Stream Notice, new", so read and unread
 * stay apart.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const field = (page: Page) => page.getByPlaceholder('Enter chat message');
const sandboxChat = ({ control }: TestSandbox, does: object) => control('POST', 'chat', does);
const announce = ({ control }: TestSandbox, notice: string) =>
  control('POST', 'broadcast', { session: 501, notice });

const write = async (page: Page, text: string) => {
  await field(page).fill(text);
  await field(page).press('Enter');
  await page.getByText(text).waitFor();
  // Gives up the focus that typing left in the field, as a fan does who closes the keyboard.
  await page.evaluate(() => (document.activeElement as HTMLElement).blur());
};

test('a notice is marked until the fan has read it, also on the next visit', async ({
  page,
  sandbox,
  open,
}) => {
  await sandboxChat(sandbox, { silent: true });
  await announce(sandbox, 'Back in ten minutes');
  await open(show);
  const content = page.getByText('Back in ten minutes');
  await button(page, 'Live Stream Notice, new').click();
  await content.waitFor();
  await expect
    .poll(() => sandbox.logged('CLICK_LIVE_NOTIFICATION'))
    .toMatchObject([{ member: 'Caswen', live_id: 501 }]);

  // It makes room for the keyboard, and waits for the next press of its button.
  await field(page).click();
  await content.waitFor({ state: 'hidden' });
  await page.evaluate(() => (document.activeElement as HTMLElement).blur());
  // The name has lost its ", new" because the notice was opened before.
  await button(page, 'Live Stream Notice').click();
  await content.waitFor();

  // Leaves the viewer and enters it anew, so that the mark has to be remembered beyond one visit.
  await page.evaluate(() => window.phone.back());
  await page.evaluate((link) => window.phone.openLink(link), show.link);
  await button(page, 'Live Stream Notice').waitFor();
  await announce(sandbox, 'One more song');
  await button(page, 'Live Stream Notice, new').waitFor();
});

test('a liked message makes the phone beat until the fan looks, and is kept in a list', async ({
  page,
  sandbox,
  open,
}) => {
  await sandboxChat(sandbox, { silent: true });
  // Runs before the page's own scripts, so it must be registered before `open`. From then on each
  // call of `vibrate` is counted and answered with true.
  await page.addInitScript(() => {
    const phone = window as unknown as { pulses: number };
    phone.pulses = 0;
    navigator.vibrate = () => Boolean((phone.pulses += 1));
  });
  const pulses = () => page.evaluate(() => (window as unknown as { pulses: number }).pulses);
  // Compares the count across 900 milliseconds: from 4 to 5 means that it still beats, from 4 to 4
  // that it has stopped.
  const pulsesGoOn = async () => {
    const before = await pulses();
    await page.waitForTimeout(900);
    return (await pulses()) > before;
  };
  await open(show);
  await write(page, 'Good luck tonight!');
  await sandboxChat(sandbox, { like: VIEWER });

  const heart = button(page, 'Show the like');
  await heart.waitFor();
  expect(await pulsesGoOn()).toBe(true);
  await page.evaluate(() => window.phone.appState('background'));
  expect(await pulsesGoOn()).toBe(false);
  await page.evaluate(() => window.phone.appState('active'));
  expect(await pulsesGoOn()).toBe(true);
  await page.evaluate(() => window.phone.open('MyPage', {}));
  // Polled because the other page may take a moment to cover the viewer, and a last beat may fall
  // into the first 900 milliseconds.
  await expect.poll(pulsesGoOn).toBe(false);
  await page.evaluate(() => window.phone.back());

  await heart.click();
  const toast = page.getByText("Caswen likes saltwindow's chat");
  await toast.waitFor();
  await expect
    .poll(() => sandbox.logged('VIEW_ARTISTS_LIVE_LIKE_LOTTIE'))
    .toMatchObject([{ message_id: expect.any(String) }]);
  await toast.waitFor({ state: 'detached' });
  expect(await pulsesGoOn()).toBe(false);

  // A second like for the same message, which brings the heart back and adds an entry of its own
  // to the list.
  await sandboxChat(sandbox, { like: VIEWER });
  await heart.click();
  await toast.waitFor({ state: 'detached' });
  await button(page, 'The message Caswen liked, new').click();
  // In the chat, and for each of the two likes.
  await expect.poll(() => page.getByText('Good luck tonight!').count()).toBe(3);
  // More than one button may be called Close here, and the last in the document is the one
  // pressed.
  await button(page, 'Close').last().click();
  await button(page, 'The message Caswen liked').waitFor();
});
