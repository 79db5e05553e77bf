/*
 * Checks the player of a broadcast by itself on a gallery page: what it shows, and when it joins
 * and leaves the call. The sandbox changes what is sent or ends the broadcast, while
 * `window.phone.appState` moves the app to the background and back. `plays` shows that the film
 * really advances, and `visits` reduces the sandbox's record to joins and leaves. The two tests
 * differ in the user, since one stays in the call in the background and the other leaves it.
 */
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';

const SESSION = 501;
const path = '/gallery';
const c = 'LivePlayer';

const film = (page: Page) => page.locator('video');
/** Where the film is, as long as it runs. */
const seconds = (page: Page) =>
  film(page).evaluate((video: HTMLVideoElement) => (video.videoWidth ? video.currentTime : 0));
const plays = async (page: Page) => {
  const before = await seconds(page);
  // A film at 3.0 seconds has to get beyond 3.2, so a clock that stands still does not pass.
  await expect.poll(() => seconds(page)).toBeGreaterThan(before + 0.2);
};
const broadcast = ({ control }: TestSandbox, does: object) =>
  control('POST', 'broadcast', { session: SESSION, ...does });
const visits = async (sandbox: TestSandbox) =>
  (await sandbox.events('video'))
    .map(({ operation }) => operation)
    .filter((operation) => operation === 'join' || operation === 'leave');

test('a member watches what is sent, in the background too, until the end', async ({
  open,
  page,
  sandbox,
}) => {
  await open({ path, c, as: 'live@tavio.test' });
  await plays(page);
  await page.getByRole('button', { name: 'Take a picture' }).click();
  const picture = page.locator('img[src^="data:image/png"]');
  // Base64 takes four characters for three bytes, so this asks for about 75,000 bytes of picture.
  // An empty frame would compress to far less.
  expect((await picture.getAttribute('src'))!.length).toBeGreaterThan(100_000);

  await broadcast(sandbox, { show: 'none', notice: 'Back in a minute' });
  await page.getByText('Caswen', { exact: true }).last().waitFor();
  await page.getByText('Back in a minute').waitFor();
  await broadcast(sandbox, { show: 'landscape' });
  await expect.poll(() => film(page).evaluate(({ style }) => style.objectFit)).toBe('contain');

  await page.evaluate(() => window.phone.appState('background'));
  await plays(page);
  // No leave has followed, so this user stayed in the call while in the background.
  expect(await visits(sandbox)).toEqual(['join']);
  await broadcast(sandbox, { end: true });
  await page.getByText('The broadcast is over').waitFor();
});

test('others leave it with the app, and come back to it however quick they are', async ({
  open,
  page,
  sandbox,
}) => {
  await open({ path, c, as: 'fan@tavio.test' });
  await plays(page);
  // Makes the leaving last 300 milliseconds, so that the return comes before it is finished.
  await sandbox.fault({ path: '/services/video/leave', delayMs: 300, times: 1 });
  // Both changes happen in one call, with no trip to the browser between them that would give the
  // player time.
  await page.evaluate(() => {
    window.phone.appState('background');
    window.phone.appState('active');
  });
  await expect.poll(() => visits(sandbox)).toEqual(['join', 'leave', 'join']);
  await plays(page);

  // What happens meanwhile is there on return.
  await page.evaluate(() => window.phone.appState('background'));
  // Waits until the player has left, or the end would still reach it directly.
  await film(page).waitFor({ state: 'detached' });
  await broadcast(sandbox, { end: true });
  await page.evaluate(() => window.phone.appState('active'));
  await page.getByText('The broadcast is over').waitFor();
});
